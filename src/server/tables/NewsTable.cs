namespace Zuvanta.Server.Tables;

/// <summary>The news, the latest first.</summary>
sealed class NewsTable : List<NewsItem>, ITable
{
    public static string Name => "news";

    public static bool IsOfRecords => true;
}
