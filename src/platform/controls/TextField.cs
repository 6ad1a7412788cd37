using System.Numerics;
using SkiaSharp;

namespace Zuvanta.Platform;

/// <summary>
/// Lets the player type. The object is the field, which takes taps; the text is shown by a label below it,
/// and a hint there while nothing has been typed.
/// </summary>
public sealed class TextField : Graphic, IPressable, IDraggable
{
    /// <summary>Least width of the caret, and its width beside large letters as a part of their size.</summary>
    const float CaretWidth = 3, CaretPart = 1 / 28f;

    const double BlinkSeconds = 1;

    static readonly SKColor SelectionColor = new(0xE0, 0xA5, 0x2C, 0x80);

    /// <summary>Held with a letter to copy, to paste and the like.</summary>
    static readonly Key[] shortcutKeys = OperatingSystem.IsMacOS() ? [Key.LeftSuper, Key.RightSuper] : [Key.LeftControl, Key.RightControl];

    /// <summary>Only one field can be typed in, and it says so to the keys.</summary>
    static TextField? typing;

    readonly SKPaint paint = new() { IsAntialias = true };
    bool isInteractable = true;

    /// <summary>Shows what is typed.</summary>
    public required Label Label { get; init; }

    /// <summary>Seen while the field is empty.</summary>
    public SceneObject? Hint { get; init; }

    /// <summary>The text being typed, with its limits.</summary>
    public TextEdit Edit { get; } = new();

    /// <summary>Called after each change.</summary>
    public event Action<string>? Changed;

    /// <summary>Called when the player ends a line with Enter.</summary>
    public event Action<string>? Submitted;

    public string Text
    {
        get => Edit.Text;
        set => Edit.Text = value;
    }

    public bool Interactable
    {
        get => isInteractable;
        set
        {
            isInteractable = value;
            if (!value && IsFocused) Pointers.Selected = null;
        }
    }

    /// <summary>Whether what is typed goes here.</summary>
    public bool IsFocused => Pointers.Selected == Object;

    public TextField()
    {
        Edit.Changed += () => Changed?.Invoke(Edit.Text);
    }

    public void Focus() => Pointers.Selected = Object;

    public void OnPress(PointerEvent pointer)
    {
        if (!Interactable || !Group.IsInteractable(Object)) return;
        Focus();
        Edit.MoveTo(IndexAt(pointer.Position));
    }

    public void OnRelease(PointerEvent pointer) { }

    public void OnDragBegin(PointerEvent pointer) => OnDrag(pointer);

    public void OnDrag(PointerEvent pointer)
    {
        if (IsFocused) Edit.MoveTo(IndexAt(pointer.Position), select: true);
    }

    public void OnDragEnd(PointerEvent pointer) { }

    protected override void OnFrame()
    {
        // A box that has come up over the field gets the keys until it goes.
        if (IsFocused && !Canvas.IsCovered(Object)) Type();
        else if (typing == this) StopTyping();
        Label.Text = Edit.Shown;
        if (Hint != null) Hint.ActiveSelf = Edit.Shown.Length == 0;
    }

    protected override void OnDisable() => StopTyping();

    protected override void Paint(Painter painter, SKRect bounds, float alpha)
    {
        if (typing != this) return;
        var canvas = painter.Direct();
        float height = Label.Style.Size * 1.2f;
        if (Edit.HasSelection)
        {
            Vector2 from = PlaceOf(Edit.ShownIndex(Edit.SelectionStart)), to = PlaceOf(Edit.ShownIndex(Edit.SelectionEnd));
            paint.Color = SelectionColor;
            canvas.DrawRect(from.X, from.Y - height * 0.8f, Math.Max(0, to.X - from.X), height, paint);
        }
        if (Stage.Time % BlinkSeconds > BlinkSeconds / 2) return;
        var caret = PlaceOf(Edit.ShownCaret);
        paint.Color = Label.Color;
        float width = Math.Max(CaretWidth, Label.Style.Size * CaretPart);
        canvas.DrawRect(caret.X - width / 2, caret.Y - height * 0.8f, width, height, paint);
    }

    void Type()
    {
        typing = this;
        Input.IsTyping = true;
        bool select = Input.IsHeld(Key.LeftShift) || Input.IsHeld(Key.RightShift);
        if (shortcutKeys.Any(Input.IsHeld)) Shortcuts();
        else if (Input.Text.Length > 0) Edit.Insert(Input.Text);
        if (Input.WasStruck(Key.Left)) Edit.Move(CaretMove.Back, select);
        if (Input.WasStruck(Key.Right)) Edit.Move(CaretMove.Forward, select);
        if (Input.WasStruck(Key.Home)) Edit.Move(CaretMove.Home, select);
        if (Input.WasStruck(Key.End)) Edit.Move(CaretMove.End, select);
        if (Input.WasStruck(Key.Backspace)) Edit.Backspace();
        if (Input.WasStruck(Key.Delete)) Edit.Delete();
        if (!Input.WasStruck(Key.Enter)) return;
        if (Edit.IsMultiline) Edit.Insert("\n");
        else Submitted?.Invoke(Edit.Text);
    }

    void Shortcuts()
    {
        if (Input.WasPressed(Key.A)) Edit.SelectAll();
        if (Input.WasPressed(Key.C)) Edit.Copy();
        if (Input.WasPressed(Key.X)) Edit.Cut();
        if (Input.WasPressed(Key.V)) Edit.Paste();
    }

    void StopTyping()
    {
        if (typing != this) return;
        typing = null;
        Input.IsTyping = false;
    }

    /// <summary>The character in the text that a point of the world lies before.</summary>
    int IndexAt(Vector2 world)
    {
        var local = Label.Rect.FromWorld(world);
        var bounds = Label.Rect.Bounds;
        int shown = TextCaret.IndexAt(Label.Layout, new(local.X - bounds.Left, -local.Y - bounds.Top));
        int index = 0;
        while (index < Text.Length && Edit.ShownIndex(index) < shown) index++;
        return index;
    }

    /// <summary>Where a character of the shown text stands, in this field's drawing space.</summary>
    Vector2 PlaceOf(int shownIndex)
    {
        var bounds = Label.Rect.Bounds;
        var place = TextCaret.At(Label.Layout, shownIndex);
        var world = Label.Rect.PointToWorld(new(bounds.Left + place.X, -bounds.Top - place.Y));
        var local = Rect.FromWorld(world);
        return new(local.X, -local.Y);
    }
}
