/*
 * Answers taps on the covered presents with a message, or opens the breakthrough if one is
 * offered. The start method lays a button over the whole area, and OnTap decides by mode, offer
 * and the height of the tap.
 */
using SkiaSharp;

namespace Zuvanta.Collection;

public partial class PresentController
{
    /// <summary>Lies over the presents of a girl who has reached her limit, and tells so.</summary>
    public sealed class LevelUpBlocker : ControllerBase
    {
        /// <summary>
        /// Needs a parent or a target; with a target it takes that one's place among its siblings.
        /// </summary>
        public static LevelUpBlocker start(PresentController controller, SceneObject? parent, SceneObject? target)
        {
            var blocker = start<LevelUpBlocker>(parent ?? target!.Parent);
            blocker.Rect.Place = blocker.m_root!.Rect.Place = Place.Fill();
            blocker.m_root.Add(new Fill(SKColors.Transparent));
            blocker.m_root.Add(new Button()).Bound = _ => blocker.OnTap(controller);
            if (target != null) blocker.Object.SiblingIndex = target.SiblingIndex;
            return blocker;
        }

        void OnTap(PresentController controller)
        {
            if (controller.m_mode != MODE_MAIN) return;
            // With an offer, a tap at Y 200 opens it, while one at 100 gets the message.
            if (_info.canLimitbreak() && m_root!.Rect.FromWorld(Pointers.Position).Y > BreakZone)
            {
                controller.OpenLimit();
                return;
            }
            CommonSE.PlaySE(SEType.s_miss);
            OutGameAPIDataManager.showMsgBox("プレゼント", "レベルの上限に達しています。", ["OK"]);
        }
    }
}
