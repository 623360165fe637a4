namespace Vexa.Game.Services;

/// <summary>The player's account at the hosted backend. It is made silently on the first start, and everything online stands on it.</summary>
public sealed partial class BackendAccount
{
    public const string PrefsProfile = "PLAYFAB_PROFILE_PREFS";

    /// <summary>The account's public name among its own data.</summary>
    private const string GamertagEntry = "Gamertag";

    /// <summary>The same, as the team's public profile has it.</summary>
    private const string TeamGamerTagEntry = "gamerTag";

    private readonly Lock gate = new();
    private BackendProfile? currentProfile;
    private BackendLogin? session;
    private Task login = Task.CompletedTask;

    public static BackendAccount Instance => GameWorld.Current.Single<BackendAccount>();

    public IGameBackend Backend { get => field ??= GameWorld.Current.Single<LocalBackend>(); set; }

    public bool IsLoggedIn => session is not null;

    /// <summary>Whose files the player may store; nothing while he isn't logged in.</summary>
    public EntityKey? PlayerEntity => session?.Entity;

    /// <summary>Proves to the studio's server who is playing; nothing while nobody is logged in.</summary>
    public string? GetSessionId() => session?.SessionTicket;

    /// <summary>Nothing before the first start of the game itself.</summary>
    public string? GetGamerTag() => GetProfile()?.Gamertag;

    public bool HasEmailInAccount() => GetProfile()?.IsLoggedWithEmail == true;

    public BackendProfile? GetProfile() => currentProfile ??= DataContainer.Instance.DataSaver.Load<BackendProfile>(PrefsProfile, false);

    /// <summary>Twice: a damaged file gives way to the version before it, which has to open the same account.</summary>
    public void SaveProfile()
    {
        DataContainer.Instance.DataSaver.Save(PrefsProfile, currentProfile, false);
        SaveManager.WriteWaiting();
        DataContainer.Instance.DataSaver.Save(PrefsProfile, currentProfile, false);
    }

    /// <summary>Logs in once per start. The task never fails, and ends when the account's data have arrived; nobody has to wait for it.</summary>
    public Task Login()
    {
        lock (gate)
        {
            return IsLoggedIn || !login.IsCompleted ? login : login = TryToOpenSession();
        }
    }

    private async Task TryToOpenSession()
    {
        try
        {
            await OpenSession();
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
        }
    }

    private async Task OpenSession()
    {
        if (GetProfile() is null)
        {
            // Stored before the backend hears of it: if its answer is lost, the next start finds the same account.
            currentProfile = new BackendProfile();
            SaveProfile();
        }

        ForgetPosted();
        if (await Ask(() => Backend.LoginWithCustomID(currentProfile!.CustomId)) is { } opened)
        {
            session = opened;
            Logger.Log("Welcome to the backend, " + GetGamerTag());
            await Task.WhenAll(IntroduceAccount(), LoadTitleData(), LoadItemDefinitions(), LoadPlayerItems(), TryToCreateMpAccount(), LiveOpsManager.GetInstance().Init(GetGamerTag()));
        }
    }

    /// <summary>Loads what the account holds, and gives it its name while it has none.</summary>
    private async Task IntroduceAccount()
    {
        if (await GetUserData() && !UserData.ContainsKey(GamertagEntry) && GetGamerTag() is { } tag)
        {
            await Try(() => Backend.UpdateUserData(new Dictionary<string, string> { [GamertagEntry] = tag }));
            await Try(() => Backend.UpdateUserTitleDisplayName(tag));
            await GetUserData();
        }
    }

    /// <summary>The studio's own server knows the player from his first login there. As long as that has failed, each start tries again.</summary>
    private async Task TryToCreateMpAccount()
    {
        StudioCache studio = StudioCache.GetInstance();
        if (studio.HasAccount())
        {
            return;
        }

        if (await StudioApi.Login(GetSessionId(), GetGamerTag()).OrNothing() is { Id: not null, GamerTag: not null } user)
        {
            studio.SaveUserAccount(user);
            Career.Analytics.SendEvent("EVENT_MP_ACCOUNT_CREATED");
        }
        else
        {
            Logger.LogWarning("The studio's server gave no account to " + GetGamerTag());
        }
    }

    /// <summary>Whether the request was carried out; why it wasn't stands in the log.</summary>
    private static async Task<bool> Try(Func<Task> request)
    {
        try
        {
            await request();
            return true;
        }
        catch (BackendException exception)
        {
            LogRefusal(exception);
            return false;
        }
    }

    /// <summary>The answer, or nothing when there is none; the reason stands in the log.</summary>
    private static async Task<T?> Ask<T>(Func<Task<T>> request) where T : class?
    {
        try
        {
            return await request();
        }
        catch (BackendException exception)
        {
            LogRefusal(exception);
            return null;
        }
    }

    private static void LogRefusal(BackendException error) => Logger.LogWarning("The backend refused: " + error.Message);
}
