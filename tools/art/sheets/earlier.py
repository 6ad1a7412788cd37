"""Pictures of the earlier views."""
import sys
from _contact import sheet

sheet(sys.argv[1], 'etc_common', 'Result', high=240, names='^(img_yaku_logo_(matsu|omote|gotori|nana|roku|kusa|shima)|img_setting|round_)')
