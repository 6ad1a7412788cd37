"""Pictures of the earlier yaku announcement and rule summary."""
from labels import write
from pic import *
from yaku import letters

SAME = {
    'goko': 'gokou', 'shiko': 'youkou', 'ameshiko': 'ameyoukou', 'sanko': 'sankou', 'hanamideippai': 'hanami', 'tsukimideippai': 'tukimi',
    'nomi': 'nomi', 'inoshikacho': 'inosikatyou', 'akatan': 'akatan', 'aotan': 'aotan', 'akaaotan': 'buku', 'tane': 'tane', 'tan': 'tan',
    'kasu': 'kasu', 'teshi': 'teyotu', 'kuttsuki': 'kutuki',
}  # fmt: skip
OTHERS = {
    'matsukiribozu': '松桐坊主', 'omotesugawara': '表菅原', 'gotori': '五鳥', 'nanatan': '七短', 'rokutan': '六短', 'kusa': '草',
    'shima04': '藤島', 'shima11': '雨島', 'shima12': '桐島',
}  # fmt: skip
RULES = {
    '3month': '三か月', '6month': '六か月', '12month': '十二か月', 'competition': '争奪道場', 'none': 'なし', '5seconds': '五秒', '10seconds': '十秒',
    '20seconds': '二十秒', 'yakuNagashi': '役流し', '20mon': '二十文', 'normal': '勝った人', 'turn': '交代', 'fix': '同じ人',
}  # fmt: skip


def rule(text):
    p = Pic(260, 60, 1)
    write(p, 'serif', text, 130, 45, 42, INK, room=252)
    return p


def families():
    out = {f'etc_common/img_yaku_logo_{name}': lambda logo=logo: Copy(f'SkillEffect/logo_yaku_{logo}', 1) for name, logo in SAME.items()}
    out |= {f'etc_common/img_yaku_logo_{name}': letters(text, 320 if len(text) < 3 else 280) for name, text in OTHERS.items()}
    return out | {f'etc_common/img_setting_ruleStr_{name}': lambda text=text: rule(text) for name, text in RULES.items()}
