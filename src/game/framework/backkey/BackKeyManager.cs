namespace Zuvanta.Framework;

/// <summary>
/// Lets the back key press the close button of the window in front. Windows register their button; the one that
/// appeared last, and has been there for its delay, is pressed just as a finger would press it.
/// </summary>
public sealed partial class BackKeyManager : Component
{
    /// <summary>Seconds for which a button has to be seen before the back key presses it.</summary>
    public const float DELAY = 0.33333334f;

    readonly Stack<Item> stack = [];
    Item? peek;

    /// <summary>The manager; created on first use.</summary>
    public static BackKeyManager Instance => Only.Get<BackKeyManager>(Stage.Persistent);

    /// <summary>How many registered buttons can be seen or are just appearing or going.</summary>
    public static int StackCount => Instance.activeCount;

    public int activeCount => stack.Count(static item => item.isActive);

    public static void Regist(Button button, float delay) => Instance.regist(button, delay);

    public static void Unregist(Button button) => Instance.unregist(button);

    public void regist(Button button, float delay)
    {
        if (!stack.Exists(item => item.button == button)) stack.Push(new(button, delay));
    }

    public void unregist(Button button)
    {
        if (stack.FindLast(item => item.button == button) is not { } item) return;
        item.state = State.Gone;
        observe();
    }

    /// <summary>Follows what appeared and went, and tells which button the back key presses now.</summary>
    public Item? observe()
    {
        int place = 0;
        // From the lowest on: of buttons that appear together, the one registered last comes to the top.
        for (int left = stack.Count; left > 0; left--)
        {
            var item = stack[place];
            item.observe();
            bool isWaiting = item.waitForSeconds > 0 && item.state != State.Gone;
            if (isWaiting) item.waitForSeconds -= Stage.Delta;
            if (isWaiting || item.state == State.None)
            {
                place++;
                continue;
            }
            stack.RemoveAt(place);
            if (item.state == State.Show)
            {
                stack.Push(item);
                peek = item;
            }
            else if (item == peek) peek = null;
            if (item.state == State.Hide)
            {
                stack.Insert(0, item);
                place++;
            }
            item.state = State.None;
        }
        if (peek == null) HandOver();
        return peek;
    }

    protected override void OnWake() => Only<BackKeyManager>.Enter(this);

    protected override void OnFrame()
    {
        if (stack.Count == 0) return;
        var before = peek;
        observe();
        // Whoever loses the key while it is held doesn't hear of its release any more.
        if (before != peek) before?.LetGo(clicks: false);
        peek?.update();
    }

    protected override void OnDestroy() => Only<BackKeyManager>.Leave(this);

    /// <summary>
    /// The key goes to the window that is in front now, as soon as that neither appears nor goes any more.
    /// A button that was pressed before may be pressed again.
    /// </summary>
    void HandOver()
    {
        if (stack.FindLast(static item => item.isActive) is not { isPeekable: true } front) return;
        peek = front;
        front.isHandled = false;
    }

    /// <summary>A list whose last element is the top.</summary>
    public sealed class Stack<T> : List<T>
    {
        public void Push(T item) => Add(item);

        public T Peek() => this[^1];

        public T Pop()
        {
            var top = Peek();
            RemoveAt(Count - 1);
            return top;
        }
    }
}
