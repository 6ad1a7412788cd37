namespace Zuvanta.Api;

/// <summary>Writes and reads whole files in the player's private folder; lives for the whole run.</summary>
public sealed class SaveLoad2 : Component
{
    /// <summary>The file last written or read.</summary>
    public string fileName = "";

    /// <summary>What was read; none if that failed.</summary>
    public byte[]? fileData;

    public long dataSize;

    /// <summary>Whether the last file was written.</summary>
    public bool isSaved { get; private set; }

    /// <summary>While a file is being written or read, further ones are left out.</summary>
    public bool isBusy { get; private set; }

    public static SaveLoad2 GetInstance() =>
        Stage.Find<SaveLoad2>() ?? Stage.Place(new("SaveLoad2") { Components = { new SaveLoad2() } }, Stage.Persistent).Get<SaveLoad2>()!;

    public static string GetFilePath(string fileName) => Path.Combine(UserFolder.Data, Path.GetFileName(fileName));

    public static uint GetCheckSum(byte[] buffer, int length)
    {
        using var sum = new CRC32();
        sum.ComputeHash(buffer, 0, length);
        return sum.CRC32Sum;
    }

    public static bool CheckSum(byte[] buffer, int length, uint sum) => GetCheckSum(buffer, length) == sum;

    /// <summary>Writes a whole file; the old one stays if that fails.</summary>
    /// <param name="dataSize">Has no effect: all the data is written.</param>
    public Steps SaveCoroutine(string fileName, byte[] fileData, long dataSize)
    {
        if (isBusy) yield break;
        (isSaved, isBusy, this.fileName) = (false, true, fileName);
        bool isWritten = Try(() => SafeFile.Write(GetFilePath(fileName), fileData));
        try
        {
            yield return Wait.FrameEnd;
            isSaved = isWritten;
        }
        finally
        {
            isBusy = false;
        }
    }

    /// <summary>Reads a whole file into <see cref="fileData"/>.</summary>
    public Steps LoadCoroutine(string fileName)
    {
        if (isBusy) yield break;
        (isBusy, this.fileName, fileData, dataSize) = (true, fileName, null, 0);
        Try(() => fileData = File.ReadAllBytes(GetFilePath(fileName)));
        dataSize = fileData?.Length ?? 0;
        try
        {
            yield return Wait.FrameEnd;
        }
        finally
        {
            isBusy = false;
        }
    }

    /// <summary>Files are complete as soon as they are written.</summary>
    public void Commit() { }

    public bool ExistFile(string fileName) => File.Exists(GetFilePath(fileName));

    public bool DeleteFile(string fileName)
    {
        File.Delete(GetFilePath(fileName));
        return true;
    }

    bool Try(Action access)
    {
        try
        {
            access();
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            DebugLogger.LogWarning($"{fileName}: {e.Message}");
            return false;
        }
    }
}
