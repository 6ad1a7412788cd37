/*
 * Keeps the home banners as a plain list of the reply's own item type.
 */
namespace Zuvanta.Server.Tables;

/// <summary>The banners at home.</summary>
sealed class BannerTable : List<GetUsersHomeBannerResponse.DataItem>, ITable
{
    public static string Name => "banners";

    public static bool IsOfRecords => true;
}
