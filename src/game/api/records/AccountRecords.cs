namespace Zuvanta.Api;

// Accounts: creating, signing in, moving to another machine, names and titles.
public partial class OutGameAPIDataManager
{
    public sealed class LoginUserInput
    {
        public string user_id = "", password = "";
    }

    public sealed class LoginUserResult
    {
        /// <summary>Signs in at the sign-in service.</summary>
        public string custome_token = "";
    }

    public sealed class NewUserInput
    {
        /// <summary>The sign-in service's user, not the account that is to come.</summary>
        public string user_id = "";

        public string idtoken = "";
        public string name = "";
        public int select_chara_id;
    }

    public sealed class NewDMMUserInput
    {
        public string viewer_id = "", onetime_token = "";
        public string name = "";
        public int select_chara_id;
        public bool is_sandbox;
    }

    /// <summary>Login name and password of a new account.</summary>
    public sealed class NewUserResult
    {
        public string user_id = "", password = "";
    }

    public sealed class AuthorizeUserInput
    {
        public string user_id = "";
        public string idtoken = "";
        public string os = "";
        public int app_version_code;
    }

    public sealed class AuthorizeDMMUserInput
    {
        public string user_id = "";
        public string viewer_id = "", onetime_token = "";
        public string os = "";
        public int app_version_code;
        public bool is_sandbox;
    }

    public sealed class DMMLoginCheck
    {
        public string viewer_id = "", onetime_token = "";
        public bool is_sandbox;
    }

    public sealed class DMMLoginCheckResponse
    {
        public int err;

        /// <summary>0 for a valid login.</summary>
        public int result_code;
    }

    public sealed class DMMAccountCheck
    {
        public string viewer_id = "", onetime_token = "";
        public bool is_sandbox;
    }

    public sealed class DMMAccountCheckResponse
    {
        /// <summary>0 when there is an account, 1 when there is none.</summary>
        public int err;

        public string user_id = "", password = "";
    }

    /// <summary>A pair with which the account can be taken to another machine.</summary>
    public sealed class UserCopyResponseFormat
    {
        public int err;
        public string copy_user_id = "", copy_password = "";
        public string csrf_token = "";
    }

    public sealed class RebirthPostFormat
    {
        public string copy_user_id = "", copy_password = "";
    }

    public sealed class RebirthResponseFormat
    {
        public int err;
        public string user_id = "", password = "";
    }

    public sealed class ChangeNamePostFormat
    {
        public string name = "";
    }

    public sealed class ChangeNameResponseFormat
    {
        public int err;
        public long next_time;
        public string csrf_token = "";
    }

    public sealed class CheckUserInput
    {
        public string name = "";
    }

    public sealed class CheckUserOutput
    {
        /// <summary>The name may be used.</summary>
        public bool result;

        public string input_name = "";
    }

    /// <summary>The halves of the player's title, and what there is to choose from.</summary>
    public sealed class GetTitleResponseFormat
    {
        public TitleData[] title_1 = [], title_2 = [];
        public TitleData now_title_1 = new(), now_title_2 = new();
        public string csrf_token = "";

        public sealed class TitleData
        {
            public string title_id = "", title = "", title_ruby = "";
        }
    }

    public sealed class ChangeTitlePostFormat
    {
        public int err;

        /// <summary>Negative when it stays as it is.</summary>
        public int mission_item_cnt;

        public string csrf_token = "";
    }

    public sealed class PushTokenPostData
    {
        public string token = "";
    }

    public sealed class PushTokenResult
    {
        public int err;
    }

    public sealed class AssetPasswordResult
    {
        public string crypt_password = "";
    }
}
