namespace Zuvanta.Platform;

/// <summary>Writes files so that a crash or a full disk leaves the old content, never half of the new.</summary>
public static class SafeFile
{
    public static void Write(string path, Action<Stream> write)
    {
        string folder = Path.GetDirectoryName(Path.GetFullPath(path))!;
        Directory.CreateDirectory(folder);
        string draft = Path.Combine(folder, DraftPrefix(path) + Guid.NewGuid().ToString("N"));
        try
        {
            using (var stream = new FileStream(draft, FileMode.CreateNew))
            {
                write(stream);
                stream.Flush(flushToDisk: true);
            }
            File.Move(draft, path, overwrite: true);
        }
        catch
        {
            File.Delete(draft);
            throw;
        }
    }

    public static void Write(string path, byte[] data) => Write(path, stream => stream.Write(data));

    /// <summary>Removes what writers of a file have left behind that were killed.</summary>
    public static void RemoveDrafts(string path)
    {
        foreach (string draft in Directory.EnumerateFiles(Path.GetDirectoryName(Path.GetFullPath(path))!, DraftPrefix(path) + "*"))
        {
            try
            {
                new FileStream(draft, FileMode.Open, FileAccess.ReadWrite, FileShare.None, 1, FileOptions.DeleteOnClose).Dispose();
            }
            catch (IOException)
            {
                // Somebody is writing it.
            }
        }
    }

    static string DraftPrefix(string path) => $".{Path.GetFileName(path)}.";
}
