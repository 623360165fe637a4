using Avalonia.Media;
using Avalonia.Styling;

namespace Vexa.Desktop.Screens.Online;

/// <summary>
/// The base of every online screen. It knows who plays here as the studio saw him last, asks the studio, and tells the player why
/// something was refused.
/// </summary>
public abstract partial class AbstractMpScreen : AbstractPlayerScreen
{
    /// <summary>Less than a day; apply it to a time span.</summary>
    public const string DayFormatter = @"{0:hh\:mm\:ss}";

    public const string CurrencySagaTokens = "ST";
    public const string WorldLeaderboardId = "world";
    public const string CityModeLeaderboardId = "cityModePoints";
    public const string CityModeTowerLeaderboardId = "cityModeTowerPoints";

    private static readonly TimeSpan ShortWhile = TimeSpan.FromSeconds(0.1);

    /// <summary>Known at once from the last answer; <see cref="LoadUserInfo"/> renews it.</summary>
    protected StudioUser? CurrentMpProfile { get; set; }

    /// <summary>Nothing for somebody who belongs to none.</summary>
    protected MpFranchise? CurrentMpFranchise => GameAssets.Get<MpFranchises>().GetFranchiseById(CurrentMpProfile?.FranchiseId ?? -1);

    protected static GlobalPlayerProfile GlobalPlayerProfile => DataContainer.Instance.GetGlobalPlayerProfile();

    protected static StudioCache Studio => StudioCache.GetInstance();

    public bool IsDungeonEnabled => CurrentMpProfile?.AreTrialsEnabled == true;

    /// <summary>Derived screens call this first.</summary>
    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            CurrentMpProfile = Studio.GetUserAccount();
        }
    }

    public static string? GetSessionId() => BackendAccount.Instance.GetSessionId();

    public int GetSagaEnergy() => CurrentMpProfile?.SagaEnergy ?? 0;

    /// <summary>Counts something in the analytics and in the player's account.</summary>
    public void SendAnalyticsEvent(string name, Dictionary<string, object>? parameters = null)
    {
        SendEvent(name);
        BackendAccount.Instance.SendEvent(name, parameters);
    }

    /// <exception cref="StudioApiException">The studio can't be asked. What was known stays.</exception>
    protected async Task LoadUserInfo()
    {
        if (await StudioApi.GetUserAccount(GetSessionId()) is { } user)
        {
            Studio.SaveUserAccount(user);
            CurrentMpProfile = user;
        }
    }

    /// <summary>For whoever can do with what was known.</summary>
    protected async Task TryLoadUserInfo()
    {
        try
        {
            await LoadUserInfo();
        }
        catch (StudioApiException exception)
        {
            Logger.LogException(exception);
        }
    }

    /// <summary>
    /// For what a page asks for only when it opens: while another one lies over it, the answer waits for the player. False when he doesn't come back.
    /// </summary>
    protected async Task<bool> WaitUntilSeen()
    {
        while (!IsOnTop && ScreenManager.Children.Contains(this))
        {
            await Task.Delay(ShortWhile);
        }

        return IsOnTop;
    }

    /// <summary>Sends what the career pays or gets, and when that is done asks what the account holds now. It belongs behind the overlay.</summary>
    protected async Task<bool?> SendAndLook(ServerRequest request)
    {
        bool? isDone = await ServerRequests.Send(request);
        if (isDone == true)
        {
            await TryLoadUserInfo();
        }

        return isDone;
    }

    /// <summary>Loads anew what the page shows. What can't be had stays as it was. False when the player has gone elsewhere meanwhile.</summary>
    protected async Task<bool> Refresh(Func<Task> load)
    {
        try
        {
            await load();
        }
        catch (StudioApiException exception)
        {
            Logger.LogException(exception);
            if (IsOnTop)
            {
                ToastWithTranslation("tournament_load_error");
            }
        }

        return IsOnTop;
    }

    /// <summary>Looks again before the player is told that no game is left: since the page was opened, another day may have begun.</summary>
    protected Task LookAgain(Func<Task> renew) => BusyOverlay.Instance.Run(GetString("mp_play_loading", CoachTeam?.Name), _ => renew());

    /// <summary>Whether a game is left today. If not, not even after another look, the player is told.</summary>
    /// <param name="countLeft">As the studio told last.</param>
    /// <param name="refusalKey">What he is told.</param>
    /// <param name="renew">Asks the studio; nothing where the player's account knows it.</param>
    protected async Task<bool> HasGameLeft(Func<int> countLeft, string refusalKey = "mp_energy_error", Func<Task>? renew = null)
    {
        if (countLeft() < 1)
        {
            await LookAgain(renew ?? TryLoadUserInfo);
        }

        if (countLeft() < 1)
        {
            ToastWithTranslation(refusalKey);
            return false;
        }

        return true;
    }

    /// <summary>Whether anybody talks on the front steps; when nobody can be asked, nobody does.</summary>
    protected static async Task LoadChatInfo() => Studio.OnChatInfoLoaded(await StudioApi.GetChatInfo(GetSessionId()).OrNothing());

    /// <summary>
    /// Asks the studio for something that the player waits for. Nothing comes back when that failed or was refused; then he has been told why.
    /// </summary>
    /// <param name="message">What he reads if it takes long.</param>
    /// <param name="request">One of <see cref="StudioApi"/>.</param>
    /// <param name="errorKey">What he is told when the studio gives no reason.</param>
    protected async Task<T?> Ask<T>(string message, Func<Task<T?>> request, string errorKey = "mp_gamescore_loading_error") where T : class
    {
        T? answer = null;
        try
        {
            await BusyOverlay.Instance.Run(message, async _ => answer = await request());
        }
        catch (StudioApiException exception)
        {
            Logger.LogException(exception);
            ToastWithTranslation(exception.TextKey ?? errorKey);
            return null;
        }

        if (answer is null)
        {
            ToastWithTranslation(errorKey);
        }
        else if (answer is MpApiResponse reply && (reply.IsError || (reply.GetType() == typeof(MpApiResponse) && !reply.Success)))
        {
            // Answers that bring something with them have no need to say that it worked.
            DisplayMpError(reply, errorKey);
            return null;
        }

        return answer;
    }

    /// <summary>Tells the player why the studio refused something: in its own words, if it has any.</summary>
    protected void DisplayMpError(MpApiResponse? answer, string errorKey = "mp_gamescore_loading_error")
    {
        if (!string.IsNullOrEmpty(answer?.Message))
        {
            Toast(answer.Message);
        }
        else
        {
            // A server may know reasons for which this game has no text yet.
            ToastWithTranslation(answer?.ErrorType is { } key && GetString(key) != key ? key : errorKey);
        }
    }

    protected void DisplayNetworkError() => ToastWithTranslation("mp_gamescore_loading_error");

    public static bool CheckIfTeamRosterIsValid(BasketballTeam team) => TravelingTeam.IsAllowed(team);

    /// <summary>Sends the coach's team as the one that others play against.</summary>
    protected static async Task<MpApiResponse?> SaveTeam()
    {
        if (Season is not { } current || CoachTeam is not { } team || PlayerProfile is not { } coach)
        {
            return null;
        }

        (int points, int purchases, string meta, string name) = (team.TrainingPoints, coach.PurchasesMade, current.CreationMetaId.ToString(System.Globalization.CultureInfo.InvariantCulture), team.CoachName);
        return await StudioApi.SaveTeam(GetSessionId(), await GetTeamJsonForSave(team), points, purchases, meta, name);
    }

    /// <summary>Written on a worker, while nothing changes the career.</summary>
    private static async Task<string> GetTeamJsonForSave(BasketballTeam team)
    {
        using IDisposable work = GameWorld.Current.BeginWork();
        return await Task.Run(() => JsonConverter.ToJson(team));
    }

    /// <summary>In a high window, there is more sky than in the drawing of the street.</summary>
    protected IBrush GetDusk() => new SolidColorBrush(SceneArt.Instance.GetColor("dusk", ScenePicture.Of("front.sky", CoachTeam, isDay: ActualThemeVariant == ThemeVariant.Light)));

    /// <param name="id">Of a board that the studio keeps.</param>
    protected void SeeLeaderboard(string id) => NavigateToScreen<MpLeaderboardScreen>(new MpLeaderboardArgs(id));

    public void SeeMpHelp(string topicId) => NavigateToScreen<HelpScreen>(new HelpArgs(topicId, isMpHelp: true));
}
