/*
 * Configures a matching puzzle that leads from plain shapes to food and then to objects.
 */
import basketball from 'noto:basketball';
import blueCircle from 'noto:blue-circle';
import cookie from 'noto:cookie';
import framedPicture from 'noto:framed-picture';
import pizza from 'noto:pizza';
import redTrianglePointedUp from 'noto:red-triangle-pointed-up';
import tent from 'noto:tent';
import waffle from 'noto:waffle';
import yellowSquare from 'noto:yellow-square';
import { chainSheet } from '../../component/line-matching';
import { paper } from '../../look';
import words from './words';

/**
 * The top picture gives the shape of its column: circle, cookie, basketball; triangle, pizza,
 * tent; square, waffle, framed picture.
 */
export default chainSheet({
  words,
  ground: paper({ colour: '#d3ecdf' }),
  rows: [
    [blueCircle, redTrianglePointedUp, yellowSquare],
    [cookie, pizza, waffle],
    [basketball, tent, framedPicture],
  ],
});
