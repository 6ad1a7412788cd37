namespace Zuvanta.Framework;

public sealed partial class BackKeyManager
{
    /// <summary>The press on a button's middle; none if a tap there wouldn't reach the button.</summary>
    public static PointerEvent? captureCurrentEventData(Button button)
    {
        var rect = button.Rect;
        var point = rect.WorldMiddle;
        var reached = Stage.ObjectAt(point)?.GetInParents<IPressable>() as Component;
        return reached?.Object == button.Object ? new PointerEvent(point, default, point) : null;
    }

    /// <summary>What has happened to a button and hasn't taken effect yet.</summary>
    public enum State { None, Show, Hide, Gone }

    /// <summary>A registered button.</summary>
    public sealed class Item(Button button, float delay)
    {
        readonly string text = string.Format("{0}({1:x})", button.Name, button.GetHashCode());

        /// <summary>The press that the key has begun and its release will end.</summary>
        PointerEvent? eventData;

        public Button button { get; } = button;

        public State state { get; set; }

        /// <summary>Time left before <see cref="state"/> takes effect.</summary>
        public float waitForSeconds { get; set; }

        /// <summary>The key has pressed the button since it last appeared or came to the front.</summary>
        public bool isHandled { get; set; }

        /// <summary>Whether the button could be seen when it was last observed.</summary>
        public bool active { get; private set; }

        public bool isPeekable => active && state == State.None;

        public bool isActive => active || state != State.None;

        public bool isClickable => !isHandled && button.Exists() && button.IsUsable;

        public void observe()
        {
            if (!button.Exists()) state = State.Gone;
            if (state == State.Gone) return;
            bool isSeen = IsSeen(button.Object);
            if (isSeen == active) return;
            active = isSeen;
            state = isSeen ? State.Show : State.Hide;
            waitForSeconds = delay;
            isHandled = !isSeen;
        }

        public void update()
        {
            if (Input.WasPressed(Input.BackKey) && isClickable && captureCurrentEventData(button) is { } press)
            {
                eventData = press;
                Pointers.Hold(button.Object, press);
            }
            if (!Input.WasReleased(Input.BackKey) || eventData == null) return;
            // Something may have come up over the button while the key was held.
            bool clicks = isClickable && captureCurrentEventData(button) != null;
            isHandled |= clicks;
            LetGo(clicks);
        }

        /// <summary>Ends a press that the key has begun.</summary>
        public void LetGo(bool clicks)
        {
            if (eventData is not { } pointer) return;
            eventData = null;
            if (button.Exists()) Pointers.LetGo(button.Object, pointer, clicks);
        }

        public override string ToString() => text;

        /// <summary>A window that is only hidden by its group lets taps through: its buttons count as gone.</summary>
        static bool IsSeen(SceneObject subject)
        {
            if (!subject.IsActive) return false;
            for (var up = subject; up != null; up = up.Parent)
                if (up.Get<Group>() is { Enabled: true, CatchesTaps: false }) return false;
            return true;
        }
    }
}
