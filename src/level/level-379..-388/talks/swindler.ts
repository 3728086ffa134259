import type { Talk } from './talk';

/** Somebody has won ten million, and somebody else is about to regret it. */
export const swindler: Talk = {
  goal: {
    zh: '戏弄骗子',
    en: 'Fool the swindler',
    tw: '戲弄騙子',
    ja: '詐欺師をからかおう',
    ko: '사기꾼 골려 주기',
    de: 'Halte den Betrüger zum Narren',
  },
  hint: {
    zh: '钱和密码都别给，废话随便给。',
    en: 'No money, no password. But all the nonsense he can take.',
    tw: '錢和密碼都別給，廢話隨便給。',
    ja: 'お金も暗証番号も渡さない。むだ話ならいくらでも。',
    ko: '돈도 비밀번호도 안 돼. 헛소리는 얼마든지.',
    de: 'Kein Geld, kein Passwort. Aber Unsinn, so viel er will.',
  },
  partner: { zh: '骗子', en: 'Swindler', tw: '騙子', ja: '詐欺師', ko: '사기꾼', de: 'Betrüger' },
  faces: ['tx9', 'tx8'],
  opening: [5001],
  first: 5001,
  script: {
    zh: `
      恭喜您中了一千万！请先交五百块手续费。
      太好了！五百够吗？我给五万。
      一千万什么？花生米吗？
      够够够！您快转账{20}
      是钱！真钱！请先交手续费。
      可是我的钱都在小猪肚子里。
      转账之前要对暗号。
      那就把存钱罐砸了！
      您还在吗？
      什么暗号？快说！
      手续费从奖金里扣，剩下的送你。
      我问问我爸，他在派出所上班。
      我算了一下，怎么是我亏了……
      别别别！不用惊动他老人家{10}
      砸了，里面是你的通缉令。
      告辞！{14}
      他已经看到了，还给你点了个赞。
      他说想请你喝茶。
      他……他怎么说？
      什么茶？我不爱喝茶。
      唱一遍《小星星》，要带动作。
      信号不好。
      暗号就是我的密码：123456。
      唱完了！……怎么有警笛声？
      谢谢，您的钱已经没了{1}
      喂？喂喂？
      他说：别挂，正在定位。
      嘟……嘟……嘟……
      那我自己喝，钱转给你吧。
      管吃管住的那种，一住好几年。
      收到！您真大方{20}
      钱包瘪了，再来一次。
      骗子决定改行卖花生。`,
    en: `
      You have won ten million! Please pay a fee of 500 first.
      Great! Is 500 enough? Take 50,000.
      Ten million what? Peanuts?
      Plenty! Send it now{20}
      Money! Real money! The fee first, please.
      But all my money is inside a piggy.
      First I need to hear the password.
      Then smash the piggy bank!
      Are you still there?
      What password? Tell me!
      Take the fee out of the prize and keep the rest.
      Let me ask my dad. He works for the police.
      Wait, by my sums I'm the one who pays...
      No no no! Don't trouble the old man{10}
      Smashed it. Inside is a poster with your face: "Wanted".
      Must go!{14}
      He is reading along, and gives you a thumbs up.
      He would like to invite you for tea.
      What... what does he say?
      What tea? I don't like tea.
      Sing "Twinkle, Twinkle", with all the moves.
      Bad line.
      The password is my password: 123456.
      Done! Hey, why do I hear sirens?
      Thank you, your money is gone{1}
      Hello? Hello?
      He says: stay on the line, we almost have you.
      Beep... beep... beep...
      I'll drink it myself, then. Here's the money.
      The kind with a bed and meals, for some years.
      Got it! How generous{20}
      Your purse is flat. Once more.
      The swindler now sells peanuts.`,
    tw: `
      恭喜您中了一千萬！請先交五百塊手續費。
      太好了！五百夠嗎？我給五萬。
      一千萬什麼？花生米嗎？
      夠夠夠！您快轉帳{20}
      是錢！真錢！請先交手續費。
      可是我的錢都在小豬肚子裡。
      轉帳之前要對暗號。
      那就把存錢筒砸了！
      您還在嗎？
      什麼暗號？快說！
      手續費從獎金裡扣，剩下的送你。
      我問問我爸，他在派出所上班。
      我算了一下，怎麼是我虧了……
      別別別！不用驚動他老人家{10}
      砸了，裡面是你的通緝令。
      告辭！{14}
      他已經看到了，還給你按了個讚。
      他說想請你喝茶。
      他……他怎麼說？
      什麼茶？我不愛喝茶。
      唱一遍《小星星》，要帶動作。
      訊號不好。
      暗號就是我的密碼：123456。
      唱完了！……怎麼有警笛聲？
      謝謝，您的錢已經沒了{1}
      喂？喂喂？
      他說：別掛，正在定位。
      嘟……嘟……嘟……
      那我自己喝，錢轉給你吧。
      管吃管住的那種，一住好幾年。
      收到！您真大方{20}
      錢包癟了，再來一次。
      騙子決定改行賣花生。`,
    ja: `
      一千万円が当たりました！先に手数料五百円をどうぞ。
      やった！五百円で足りる？五万円払うよ。
      一千万って何が？ピーナッツ？
      十分です！すぐ振り込んで{20}
      お金です！本物の！まず手数料を。
      でもお金は全部ブタさんのおなかの中。
      振り込む前に合言葉を。
      その貯金箱を割りなさい！
      まだいますか？
      合言葉って？早く教えて！
      手数料は賞金から引いて、残りはあげる。
      父に聞いてみるね。警察で働いてるんだ。
      計算すると…なぜか私が損してる。
      いやいや！お父さまを起こさなくても{10}
      割ったら、あなたの指名手配書が出てきた。
      失礼します！{14}
      もう読んでるよ。「いいね」だって。
      お茶に招待したいって。
      な…なんて言ってます？
      お茶？お茶は苦手で。
      「きらきら星」を振りつきで歌って。
      電波が悪いな。
      合言葉は私の暗証番号、123456。
      歌いました！…あれ、サイレンの音？
      どうも。あなたのお金はもうありません{1}
      もしもし？もしもーし？
      「切らないで。いま場所を調べてる」って。
      ツー…ツー…ツー…
      じゃあ自分で飲むよ。お金は送るね。
      三食ベッドつきで、何年かね。
      届きました！太っ腹ですね{20}
      財布がぺったんこ。もう一度。
      詐欺師はピーナッツ屋になった。`,
    ko: `
      천만 원에 당첨되셨습니다! 먼저 수수료 오백 원을 내세요.
      좋아요! 오백 원이면 돼요? 오만 원 드릴게요.
      뭐가 천만인데요? 땅콩이요?
      충분합니다! 어서 보내세요{20}
      돈이요! 진짜 돈! 수수료부터 내세요.
      그런데 돈이 다 돼지 배 속에 있어요.
      보내기 전에 암호를 대세요.
      그럼 저금통을 깨세요!
      아직 계세요?
      무슨 암호요? 빨리 말해요!
      수수료는 당첨금에서 빼고 나머지는 가지세요.
      아빠한테 물어볼게요. 경찰서에서 일하세요.
      계산해 보니… 왜 내가 손해지?
      아니, 아니! 어르신은 놔두세요{10}
      깼더니 당신 수배 전단이 나왔어요.
      이만 실례!{14}
      벌써 보고 계세요. 엄지도 드셨어요.
      차 한잔 대접하고 싶으시대요.
      뭐… 뭐라고 하세요?
      무슨 차요? 저 차 싫어해요.
      "작은 별"을 율동이랑 같이 불러요.
      신호가 안 좋네.
      암호는 제 비밀번호예요. 123456.
      다 불렀어요! …어, 웬 사이렌 소리?
      고맙습니다. 돈은 이제 없습니다{1}
      여보세요? 여보세요?
      끊지 말래요. 지금 위치 찾는 중이라고.
      뚜… 뚜… 뚜…
      그럼 제가 마실게요. 돈은 보낼게요.
      밥도 주고 재워도 줘요. 몇 년 동안.
      받았습니다! 통이 크시네요{20}
      지갑이 홀쭉해졌다. 다시 한번.
      사기꾼은 땅콩 장수가 되기로 했다.`,
    de: `
      Sie haben zehn Millionen gewonnen! Zahlen Sie erst 500 Gebühr.
      Toll! Reichen 500? Ich gebe 50 000.
      Zehn Millionen was? Erdnüsse?
      Das reicht! Schnell überweisen{20}
      Geld! Echtes Geld! Erst die Gebühr, bitte.
      Mein Geld steckt aber im Bauch vom Schwein.
      Erst will ich das Losungswort hören.
      Dann zerschlagen Sie das Sparschwein!
      Sind Sie noch da?
      Welches Wort? Schnell!
      Ziehen Sie die Gebühr ab und behalten Sie den Rest.
      Ich frage Papa. Der arbeitet bei der Polizei.
      Moment, nach meiner Rechnung zahle ich ...
      Nein, nein! Nicht den alten Herrn!{10}
      Zerschlagen. Drin war Ihr Steckbrief.
      Ich muss los!{14}
      Er liest schon mit und hebt den Daumen.
      Er möchte Sie zum Tee einladen.
      Was ... was sagt er?
      Was für Tee? Ich mag keinen Tee.
      Singen Sie „Alle meine Entchen“, mit Bewegungen.
      Schlechte Verbindung.
      Das Wort ist mein Passwort: 123456.
      Fertig! ... Wieso höre ich Sirenen?
      Danke, Ihr Geld ist jetzt weg{1}
      Hallo? Hallo?
      Er sagt: Dranbleiben, wir haben Sie gleich.
      Tuut ... tuut ... tuut ...
      Dann trinke ich ihn selbst. Hier ist das Geld.
      Mit Bett und Vollpension, für ein paar Jahre.
      Ist da! Sehr großzügig{20}
      Der Geldbeutel ist flach. Noch einmal.
      Der Betrüger verkauft jetzt Erdnüsse.`,
  },
  steps: [
    [[5002, 5003], [[5004], [5005]], 2, [1, 2], [-1, -1]],
    [[5006, 5007], [[5008], [5010]], 2, [3, 5], [-1, -1]],
    [[5011, 5012], [[5013], [5014]], 2, [-1, 4], [-1, 5033]],
    [[5015], [[5016]], 0, [], [-1, 5033]],
    [[5017, 5018], [[5019], [5020]], 2, [6, 7], [-1, -1]],
    [[5021, 5023], [[5024], [5025]], 0, [], [5032, 5033]],
    [[5027], [[5028]], 0, [], [-1, 5033]],
    [[5029, 5030], [[5031], [5016]], 1, [], [5032, 5033]],
  ],
};
