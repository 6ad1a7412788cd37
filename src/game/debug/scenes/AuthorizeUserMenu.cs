/*
 * Lets a developer request a player's data from a small form. Build makes the fields and messages
 * and hands the same objects to the component and to the tree. The button runs
 * ValidateAndAuthorizeUser, which lets one request through at a time and starts AuthorizeUser;
 * that shows the waiting message, asks the client, and at the end shows either nothing or the
 * failure.
 */
namespace Zuvanta.Debug;

/// <summary>Fetches a player's data by hand: for a user who is typed in, with the id token of the sign-in component beside this one.</summary>
public sealed class AuthorizeUserMenu : Component
{
    public required SceneObject authenticationFailedDisplay, transmissionWaitOverlay;
    public required TextField userEmailInput, userNameInput, userPasswordInput;

    /// <summary>What stood in the fields when the last request began. The server is told of the user alone.</summary>
    public string user_id { get; private set; } = "";

    /// <inheritdoc cref="user_id"/>
    public string idtoken { get; private set; } = "";

    /// <inheritdoc cref="user_id"/>
    public string username { get; private set; } = "";

    /// <summary>
    /// True from the press of the button until the answer has come.
    /// </summary>
    public bool waitingForUserAuthorizationResponse { get; private set; }

    /// <summary>Bound to the button; nothing while an answer is awaited.</summary>
    public void ValidateAndAuthorizeUser(SceneObject sender)
    {
        if (waitingForUserAuthorizationResponse) return;
        // Set before the steps start, so that a second press finds it already true.
        waitingForUserAuthorizationResponse = true;
        Run(AuthorizeUser());
    }

    /// <summary>
    /// Doesn't check for a running request itself; whoever runs it directly must see to that.
    /// </summary>
    public Steps AuthorizeUser()
    {
        transmissionWaitOverlay.ActiveSelf = true;
        authenticationFailedDisplay.ActiveSelf = false;
        (user_id, idtoken, username) = (userEmailInput.Text, userPasswordInput.Text, userNameInput.Text);
        var status = new OutGameAPIRequestStatus();
        // Without a sign-in component, or before it has a token, an empty string is sent.
        Client.AuthorizeUser(user_id, Get<SignInServiceMod>()?.idtoken ?? "", SignInServiceMod.OSString, status);
        yield return status;
        // Clears the flag and hides the waiting message together, so the button works again
        // whether the request failed or not.
        transmissionWaitOverlay.ActiveSelf = waitingForUserAuthorizationResponse = false;
        // A request can fail as a whole or bring back an error code; either shows the message, and
        // only a code of 0 without failure keeps it hidden.
        authenticationFailedDisplay.ActiveSelf = status.failed || status.errorCode != 0;
    }

    public void ReturnToTitleScreen(SceneObject sender) => Run(LoadSceneAsync("20_HomeMenu"));

    /// <summary>Changes the scene at once, without a fade.</summary>
    public Steps LoadSceneAsync(string sceneName)
    {
        var load = Stage.LoadScene(sceneName);
        // Failure ends the wait too, so a scene that can't be loaded doesn't keep these steps
        // running.
        yield return Wait.Until(() => load.IsDone || load.HasFailed);
    }

    public static SceneObject Build()
    {
        TextField user = Field(), name = Field(), password = Field();
        SceneObject failed = Word("authenticationFailedDisplay", "Failed"), waiting = Word("transmissionWaitOverlay", "...");
        var menu = new AuthorizeUserMenu
        {
            userEmailInput = user,
            userNameInput = name,
            userPasswordInput = password,
            authenticationFailedDisplay = failed,
            transmissionWaitOverlay = waiting,
        };
        return new(nameof(AuthorizeUserMenu))
        {
            Place = Place.Fill(),
            Components = { new Canvas(), new Fill(Palette.Night), new SignInServiceMod(), menu },
            Children =
            {
                Row("userEmailInput", user, 500), Row("userNameInput", name, 380), Row("userPasswordInput", password, 260),
                Kit.PrimaryButton("authorize", "Authorize", Kit.ButtonAt(0, 60), menu.ValidateAndAuthorizeUser),
                Kit.SecondaryButton("return", "Return", Kit.ButtonAt(0, -100), menu.ReturnToTitleScreen),
                failed, waiting,
            },
        };
    }

    static TextField Field() => new() { Label = new("", Lettering.SmallMessage with { Tags = false }) };

    /// <summary>
    /// The field's label is created with the field but needs an object of its own to be drawn,
    /// which is the child here.
    /// </summary>
    static SceneObject Row(string name, TextField field, float y) => new(name)
    {
        Place = Place.Centre(800, 100, 0, y),
        Components = { new Picture("ui/field-written") { TakesTaps = false }, field },
        Children = { new SceneObject("text") { Place = Place.Fill(30, 0, 30, 0), Components = { field.Label } } },
    };

    /// <summary>
    /// Both messages lie at the same spot. They don't overlap, because AuthorizeUser hides one
    /// before it shows the other.
    /// </summary>
    static SceneObject Word(string name, string text)
    {
        var word = Kit.Text(name, text, Lettering.SmallMessage with { Color = Palette.White }, Place.Centre(800, 80, 0, -240));
        word.ActiveSelf = false;
        return word;
    }
}
