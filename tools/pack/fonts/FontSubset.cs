/*
 * Makes a smaller font file out of a typeface by way of HarfBuzz's native subsetter. Cut copies
 * the font into pinned memory, wraps it as a blob and a face, fills a list of wishes, and copies
 * the finished font back into a managed array. The imports pass bare handles, so Cut itself has to
 * release what it is given.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Zuvanta.Tools.Pack;

/// <summary>Cuts a font down to the characters that are needed.</summary>
static partial class FontSubset
{
    const string Library = "libHarfBuzzSharp";

    /// <summary>Kinds of sets in HarfBuzz's list of wishes: which characters to keep, and which features of the layout.</summary>
    const int Features = 6;

    const int ReadOnlyMemory = 1;

    public static byte[] Cut(SKTypeface typeface, IEnumerable<int> characters)
    {
        // A font file may hold several faces. The index tells which one this typeface is, and
        // hb_face_create needs the same one.
        using var stream = typeface.OpenStream(out int index);
        byte[] source = new byte[stream.Length];
        stream.Read(source, source.Length);
        var memory = GCHandle.Alloc(source, GCHandleType.Pinned);
        nint blob = 0, face = 0, wishes = 0, cut = 0, result = 0;
        try
        {
            // The blob reads the pinned array itself, and without a destroy callback HarfBuzz
            // leaves freeing it to us.
            blob = hb_blob_create(memory.AddrOfPinnedObject(), (uint)source.Length, ReadOnlyMemory, 0, 0);
            face = hb_face_create(blob, (uint)index);
            wishes = hb_subset_input_create_or_fail();
            // Both sets belong to the wishes and go with them, so they are not destroyed on their
            // own.
            nint kept = hb_subset_input_unicode_set(wishes), features = hb_subset_input_set(wishes, Features);
            foreach (int character in characters) hb_set_add(kept, (uint)character);
            // Emptied and then inverted, the set holds every feature. Inverting alone would keep
            // just those that HarfBuzz leaves out by default.
            hb_set_clear(features);
            hb_set_invert(features);
            cut = hb_subset_or_fail(face, wishes);
            if (cut == 0) throw new InvalidOperationException($"{typeface.FamilyName} can't be cut.");
            result = hb_face_reference_blob(cut);
            byte[] font = new byte[hb_blob_get_length(result)];
            Marshal.Copy(hb_blob_get_data(result, 0), font, 0, font.Length);
            return font;
        }
        finally
        {
            // What uses memory goes before what it uses, and the pin goes last. A handle that is
            // still 0 was never made, as when the cut fails.
            if (result != 0) hb_blob_destroy(result);
            if (cut != 0) hb_face_destroy(cut);
            if (wishes != 0) hb_subset_input_destroy(wishes);
            if (face != 0) hb_face_destroy(face);
            if (blob != 0) hb_blob_destroy(blob);
            memory.Free();
        }
    }

    [LibraryImport(Library)]
    private static partial nint hb_blob_create(nint data, uint length, int mode, nint user, nint destroy);

    [LibraryImport(Library)]
    private static partial uint hb_blob_get_length(nint blob);

    [LibraryImport(Library)]
    private static partial nint hb_blob_get_data(nint blob, nint length);

    [LibraryImport(Library)]
    private static partial void hb_blob_destroy(nint blob);

    [LibraryImport(Library)]
    private static partial nint hb_face_create(nint blob, uint index);

    [LibraryImport(Library)]
    private static partial nint hb_face_reference_blob(nint face);

    [LibraryImport(Library)]
    private static partial void hb_face_destroy(nint face);

    [LibraryImport(Library)]
    private static partial nint hb_subset_input_create_or_fail();

    [LibraryImport(Library)]
    private static partial nint hb_subset_input_unicode_set(nint input);

    [LibraryImport(Library)]
    private static partial nint hb_subset_input_set(nint input, int kind);

    [LibraryImport(Library)]
    private static partial void hb_subset_input_destroy(nint input);

    [LibraryImport(Library)]
    private static partial nint hb_subset_or_fail(nint face, nint input);

    [LibraryImport(Library)]
    private static partial void hb_set_add(nint set, uint value);

    [LibraryImport(Library)]
    private static partial void hb_set_clear(nint set);

    [LibraryImport(Library)]
    private static partial void hb_set_invert(nint set);
}
