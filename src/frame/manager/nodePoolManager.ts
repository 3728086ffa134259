import type { Node } from '../../engine';
import { BaseManager } from '../eventSystem';
import { LogUtils } from '../logUtils';
import { unawaited } from '../unawaited';
import type { ResManager } from './resManager';

/** The keys of the node pools. */
export enum PoolType {
  Ball = 0,
  Cockroach = 1,
}

/** Keeps nodes for their next use, apart by key and by the prefab they were made of. */
export class NodePoolManager extends BaseManager {
  private readonly _nodePoolByType = new Map<number, Node[]>();
  private readonly madeOf = new WeakMap<Node, string>();

  constructor(private readonly res: ResManager) {
    super();
  }

  /** A node without a parent, as it was put back, or a new one. */
  getOne(key: number, prefabPath: string): Promise<Node> {
    return unawaited(this.take(key, prefabPath));
  }

  /** Takes the node off its parent and keeps it. */
  put(key: number, node: Node | null | undefined): void {
    if (!node) {
      LogUtils.error('对象回收失败, node 为空');
      return;
    }
    LogUtils.low(`对象回收: type: ${key} uuid: ${node.uuid}`);
    const pool = this.pool(key);
    node.removeFromParent();
    if (node.isValid && !pool.includes(node)) pool.push(node);
  }

  /** Makes nodes ahead. */
  createPool(key: number, prefabPath: string, count = 0): void {
    for (let i = 0; i < count; i++) {
      unawaited(this.getOne(key, prefabPath).then((node) => this.put(key, node)));
    }
  }

  /** Destroys what a key keeps. */
  clear(key: number): void {
    for (const node of this.pool(key).splice(0)) node.destroy();
  }

  private pool(key: number): Node[] {
    const pool = this._nodePoolByType.get(key)?.filter((node) => node.isValid) ?? [];
    this._nodePoolByType.set(key, pool);
    return pool;
  }

  private async take(key: number, prefabPath: string): Promise<Node> {
    const pool = this.pool(key);
    LogUtils.low('当前数量：', pool.length);
    const index = pool.map((node) => this.madeOf.get(node)).lastIndexOf(prefabPath);
    if (index >= 0) {
      const [node] = pool.splice(index, 1);
      LogUtils.low(`数量充足,从对象池获取 uid: ${node.uuid} name:${node.name}`);
      return node;
    }
    const node = await this.res.getPrefab(prefabPath);
    this.madeOf.set(node, prefabPath);
    LogUtils.low(`数量不足,创建 uid:${node.uuid} name:${node.name}`);
    return node;
  }
}
