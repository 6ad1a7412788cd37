using System.Globalization;
using System.Text;

namespace Zuvanta.Platform;

/// <summary>The text of an input field while it is typed: caret, selection and the Japanese input that isn't committed yet.</summary>
public sealed class TextEdit
{
    const char Mask = '●';

    string text = "";
    int compositionCaret;
    bool isNotifying;

    /// <summary>Called after every change of the text. A text set by a listener belongs to the same change.</summary>
    public event Action? Changed;

    /// <summary>The committed text. Setting it keeps the caret before the characters that followed it.</summary>
    public string Text
    {
        get => text;
        set
        {
            if (text == value) return;
            string tail = text[Caret..];
            Composition = "";
            Replace(value, value.EndsWith(tail, StringComparison.Ordinal) ? value.Length - tail.Length : value.Length);
        }
    }

    /// <summary>The most characters that can be typed; 0 for any number.</summary>
    public int Limit { get; set; }

    public bool IsPassword { get; set; }

    /// <summary>Whether line breaks can be typed and pasted.</summary>
    public bool IsMultiline { get; set; }

    public int Caret { get; private set; }

    /// <summary>The other end of the selection; equal to the caret when nothing is selected.</summary>
    public int Anchor { get; private set; }

    public int SelectionStart => Math.Min(Caret, Anchor);
    public int SelectionEnd => Math.Max(Caret, Anchor);
    public bool HasSelection => Caret != Anchor;

    /// <summary>What the input method shows at the caret until it is committed or given up.</summary>
    public string Composition { get; private set; } = "";

    /// <summary>What the field shows: text and composition, hidden in a password.</summary>
    public string Shown => Show(text.Insert(Caret, Composition));

    /// <summary>Where the caret stands in what is shown.</summary>
    public int ShownCaret => ShownIndex(Caret) + Show(Composition[..Math.Min(compositionCaret, Composition.Length)]).Length;

    /// <summary>Turns an index of the text into one of what is shown.</summary>
    public int ShownIndex(int index) =>
        Show(text[..index]).Length + (index > Caret ? Show(Composition).Length : 0);

    /// <summary>Types committed text in place of the selection, as far as the limit allows.</summary>
    public void Insert(string typed)
    {
        Composition = "";
        string rest = text.Remove(SelectionStart, SelectionEnd - SelectionStart);
        string added = Typeable(typed);
        if (Limit > 0) added = First(added, Limit - Length(rest));
        if (added.Length == 0 && !HasSelection) return;
        Replace(rest.Insert(SelectionStart, added), SelectionStart + added.Length);
    }

    /// <summary>Shows what the input method has so far; an empty text ends the composition.</summary>
    public void Compose(string composition, int caret)
    {
        if (composition.Length > 0 && HasSelection) Insert("");
        Composition = composition;
        compositionCaret = Math.Clamp(caret, 0, composition.Length);
    }

    public void Move(CaretMove move, bool select = false)
    {
        int to = move switch
        {
            CaretMove.Back => HasSelection && !select ? SelectionStart : Before(Caret),
            CaretMove.Forward => HasSelection && !select ? SelectionEnd : After(Caret),
            CaretMove.Home => IsMultiline && Caret > 0 ? text.LastIndexOf('\n', Caret - 1) + 1 : 0,
            _ => IsMultiline && text.IndexOf('\n', Caret) is >= 0 and int end ? end : text.Length,
        };
        MoveTo(to, select);
    }

    /// <summary>Puts the caret before the character at an index, for taps and drags.</summary>
    public void MoveTo(int index, bool select = false)
    {
        Caret = Math.Clamp(index, 0, text.Length);
        if (!select) Anchor = Caret;
    }

    public void SelectAll() => (Anchor, Caret) = (0, text.Length);

    public void Backspace() => Erase(Before(Caret));

    public void Delete() => Erase(After(Caret));

    /// <summary>A password can't be copied.</summary>
    public void Copy()
    {
        if (HasSelection && !IsPassword) Clipboard.Text = text[SelectionStart..SelectionEnd];
    }

    public void Cut()
    {
        if (!HasSelection || IsPassword) return;
        Copy();
        Insert("");
    }

    public void Paste() => Insert(Clipboard.Text);

    void Erase(int to)
    {
        if (!HasSelection) Anchor = to;
        Insert("");
    }

    void Replace(string changed, int caret)
    {
        bool isSame = text == changed;
        text = changed;
        Caret = Anchor = caret;
        if (isSame || isNotifying) return;

        isNotifying = true;
        try
        {
            Changed?.Invoke();
        }
        finally
        {
            isNotifying = false;
        }
    }

    int Before(int index)
    {
        int before = 0;
        for (int next = 0; next < index; next = After(next)) before = next;
        return before;
    }

    int After(int index) => index + StringInfo.GetNextTextElementLength(text.AsSpan(index));

    string Show(string plain) => IsPassword ? new string(Mask, Length(plain)) : plain;

    string Typeable(string typed)
    {
        var kept = new StringBuilder(typed.Length);
        foreach (var rune in typed.ReplaceLineEndings("\n").EnumerateRunes())
            if (!Rune.IsControl(rune) || (IsMultiline && rune.Value == '\n')) kept.Append(rune);
        return kept.ToString();
    }

    static int Length(string plain) => new StringInfo(plain).LengthInTextElements;

    static string First(string plain, int count)
    {
        int end = 0;
        for (; count > 0 && end < plain.Length; count--) end += StringInfo.GetNextTextElementLength(plain.AsSpan(end));
        return plain[..end];
    }
}
