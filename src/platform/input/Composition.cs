namespace Zuvanta.Platform;

/// <summary>
/// Keeps the keys from a text field with which the player works inside an input method, such as Enter that takes 花札
/// for "hanafuda". raylib reports them all the same; but a letter that brought no text shows that it is being composed.
/// </summary>
sealed class Composition
{
    /// <summary>Letters typed for which no text has come yet.</summary>
    int strokes;

    /// <summary>Removes from the struck keys those that belong to the input method.</summary>
    /// <param name="keys">The keys struck since the last call, in order.</param>
    /// <param name="hasText">Whether text was committed since then.</param>
    /// <param name="isShortcut">Whether Control or the like is held, so that letters bring no text.</param>
    public void Filter(List<Key> keys, bool hasText, bool isShortcut)
    {
        int letters = 0;
        for (int i = 0; i < keys.Count; i++)
        {
            if (keys[i] is >= Key.Space and <= Key.Z)
            {
                if (!isShortcut) letters++;
                continue;
            }
            if (strokes == 0 && (letters == 0 || hasText)) continue;
            if (keys[i] is Key.Enter or Key.KeypadEnter or Key.Escape) strokes = letters = 0;
            else if (keys[i] == Key.Backspace) strokes = Math.Max(0, strokes - 1);
            else if (keys[i] >= Key.LeftShift) continue;
            keys.RemoveAt(i--);
        }
        strokes = hasText ? 0 : strokes + letters;
    }

    /// <summary>The field is no longer typed into.</summary>
    public void Reset() => strokes = 0;
}
