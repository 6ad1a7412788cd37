namespace Zuvanta.Api;

// What the server has to tell at home: news, help and banners.
public partial class OutGameAPIDataManager
{
    public sealed class NewsItem
    {
        public string news_id = "";

        /// <summary>0 other, 1 important, 2 events, 3 campaigns, 4 the shrine, 5 faults.</summary>
        public int category;

        public string disp_date = "", disp_title = "";

        /// <summary>Address of its page; empty if the title says it all, and beginning with "urlto://" if it belongs into the browser.</summary>
        public string news_url = "";

        public long start, end;
    }

    public sealed class GetNewsResponseFormat
    {
        public int err;
        public NewsItem[] new_info = [];
    }

    public sealed class GetNewsAppInfoResponseFormat
    {
        public int err;
        public NewsItem[] new_info = [];
        public string csrf_token = "";
    }

    public sealed class GetHelpResponse
    {
        public int err;
        public HelpData[] help_page = [];

        public sealed class HelpData
        {
            public string title = "", description = "";

            /// <summary>Address of a picture, on the web or in the game's content.</summary>
            public string? imgUrl;
        }
    }

    public sealed class GetUsersHomeBannerResponse
    {
        public int err;
        public DataItem[] data = [];
        public string csrf_token = "";

        public sealed class DataItem
        {
            public int banner_id;

            /// <summary>1 the stalls, 2 the shrine, 3 missions, 4 events, 5 the competition; others have no tab.</summary>
            public int type;

            /// <summary>Said in a balloon beside the banner.</summary>
            public string text = "";

            /// <inheritdoc cref="GetHelpResponse.HelpData.imgUrl"/>
            public string imgUrl = "";

            /// <summary>Where a tap leads: a place, a group and more, parted by colons.</summary>
            public string link = "";

            public bool disp_period;

            /// <summary>Milliseconds since 1970 in UTC.</summary>
            public long? start, end;
        }
    }
}
