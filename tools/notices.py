#!/usr/bin/python3
"""Joins all licence notices in one HTML page, which the game opens as its terms of service.

    notices.py RESULT NOTICES...
"""
import html
import pathlib
import sys

INTRODUCTION = {
    "ko": "이용 약관과 개인정보 처리방침은 게임을 출시할 때 여기에 실려요. 아래는 이 게임에 쓰인 글꼴, 소리, 라이브러리의 라이선스예요.",
    "en": "The terms of service and the privacy policy will appear here when the game is released. Below are the "
          "licenses of the fonts, sounds and libraries in this game.",
    "ja": "利用規約とプライバシーポリシーは、ゲームの公開時にここに掲載します。以下は、このゲームで使われているフォント、音、"
          "ライブラリのライセンスです。",
    "zh-Hant": "服務條款與隱私權政策將於遊戲上市時刊載於此。以下是本遊戲所使用的字型、聲音與程式庫的授權條款。",
    "zh-Hans": "服务条款与隐私政策将于游戏上线时刊载于此。以下是本游戏所使用的字体、声音与程序库的许可条款。",
    "es": "Los términos de uso y la política de privacidad estarán aquí cuando se publique el juego. Debajo están las licencias "
          "de las fuentes, los sonidos y las bibliotecas de este juego.",
}

result, *notices = map(pathlib.Path, sys.argv[1:])
notices.sort(key=lambda notice: notice.stem.lower())
page = ["""<!doctype html>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Larkspire</title>
<style>
  body { max-width: 46em; margin: auto; padding: 1em; font-family: sans-serif; background: #fdf6e6; color: #2a173d }
  pre { white-space: pre-wrap; font-size: .8em }
</style>
<h1>Larkspire</h1>"""]
page += [f'<p lang="{language}">{text}</p>' for language, text in INTRODUCTION.items()]
for notice in notices:
    text = html.escape(notice.read_text(encoding="utf-8"))
    page.append(f"<details><summary>{html.escape(notice.stem.replace('_', ' '))}</summary><pre>{text}</pre></details>")
result.write_text("\n".join(page) + "\n", encoding="utf-8")
