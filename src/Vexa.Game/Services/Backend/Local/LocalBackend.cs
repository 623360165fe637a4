/*
 * Keeps the accounts, the open session and the other coaches in memory, and stores all but the
 * session through SaveManager. The interface's requests, apart from the file client, go through
 * Run, which holds the lock and hands back a finished task. Ask adds that somebody must be logged
 * in, and Change adds a save. A login therefore comes first: OpenSession sets the account and the
 * ticket. The internal methods take the same lock and serve the studio's server inside the
 * program.
 */
using System.Diagnostics.CodeAnalysis;

namespace Vexa.Game.Services;

/// <summary>
/// Answers in place of a hosted backend, so that the game is whole without a network. What it keeps lies beside the saves, outside the careers.
/// </summary>
public sealed partial class LocalBackend : IGameBackend
{
    internal const string Folder = "Backend";

    private const string AccountsKey = "ACCOUNTS";
    private const string RivalsKey = "RIVALS";
    private const string EntityType = "title_player_account";

    /// <summary>
    /// Guards the accounts, the rivals and the session. A thread that holds it may enter again, as
    /// AddFriend does by calling FindRival.
    /// </summary>
    private readonly Lock gate = new();
    private readonly LocalFiles files = new();
    private LocalAccounts? accounts;
    private IReadOnlyList<LocalRival>? rivals;
    /// <summary>
    /// One of the objects in Accounts, not a copy, so that Save stores what is changed through it.
    /// </summary>
    private LocalAccount? account;
    private string? sessionTicket;

    private LocalAccounts Accounts => accounts ??= SaveManager.Load<LocalAccounts>(AccountsKey, Folder) ?? new LocalAccounts();

    private IReadOnlyList<LocalRival> Rivals => rivals ??= LoadRivals() ?? MeetRivals();

    public Task<BackendLogin> LoginWithCustomID(string customId) => Run(() =>
    {
        LocalAccount? known = Accounts.ListAccounts.Find(known => known.CustomId == customId);
        if (known is null)
        {
            // The local variable stays null to report a new account at the end, so the field
            // carries the new one to OpenSession.
            Accounts.ListAccounts.Add(account = new LocalAccount { Id = RandomExtension.GenerateId(), CustomId = customId });
            Save();
        }

        OpenSession(known ?? account!);
        return new BackendLogin(sessionTicket, known is null, new EntityKey(account.Id, EntityType));
    });

    public Task LoginWithEmailAddress(string email, string password) => Run(() =>
    {
        LocalAccount? known = FindByEmail(email);
        if (known is null || !LocalPassword.Matches(password, known.PasswordHash))
        {
            throw new BackendException("Unknown e-mail address or password.");
        }

        OpenSession(known);
        return true;
    });

    public Task AddOrUpdateContactEmail(string email) => Change(own => own.ContactEmail = email);

    public Task AddUsernamePassword(string email, string password, string userName) => Change(own =>
    {
        // Finding the player's own account is allowed: he can set a new password for the same
        // address.
        if (FindByEmail(email) is { } other && other != own)
        {
            throw new BackendException("The e-mail address belongs to another account.");
        }

        own.Email = email;
        own.PasswordHash = LocalPassword.Hash(password);
    });

    public Task<string?> GetAccountInfo() => Ask(own => (string?)own.CustomId);

    public Task UpdateUserTitleDisplayName(string name) => Change(own => own.DisplayName = name);

    public Task UpdateAvatarUrl(string text) => Change(own => own.Avatar = text);

    /// <summary>
    /// A copy, because the caller reads it after the lock is left.
    /// </summary>
    public Task<IReadOnlyDictionary<string, string>> GetUserData() => Ask<IReadOnlyDictionary<string, string>>(own => new Dictionary<string, string>(own.Data));

    public Task<IReadOnlyDictionary<string, string>> GetUserReadOnlyData() =>
        Ask<IReadOnlyDictionary<string, string>>(own => new Dictionary<string, string>(own.ReadOnlyData));

    public Task UpdateUserData(IReadOnlyDictionary<string, string> entries) => Change(own =>
    {
        foreach ((string key, string value) in entries)
        {
            own.Data[key] = value;
        }
    });

    public Task WritePlayerEvent(string name, IReadOnlyDictionary<string, object>? body) => Ask(_ => true);

    public Task<Uri> InitiateFileUploads(EntityKey entity, string fileName) => Ask(own => files.Initiate(CheckOwner(own, entity), fileName));

    public Task FinalizeFileUploads(EntityKey entity, string fileName) => Ask(own =>
    {
        files.Finalize(CheckOwner(own, entity), fileName);
        return true;
    });

    public Task<IReadOnlyDictionary<string, Uri>> GetFiles(EntityKey entity) => Ask(own => files.List(CheckOwner(own, entity)));

    /// <summary>
    /// One file handler serves all clients, so disposing a client must not dispose it.
    /// </summary>
    public HttpClient CreateFileClient() => new(files, disposeHandler: false);

    /// <summary>Whose session it is: the studio's server inside the program asks. Nothing for one that isn't open.</summary>
    internal StudioUser? FindUser(string ticket)
    {
        lock (gate)
        {
            // Each login makes a new ticket, so one from an earlier session finds nobody.
            if (account is not { } own || ticket != sessionTicket)
            {
                return null;
            }

            TeamAvatar? team = TeamAvatar.Parse(own.Avatar);
            return new StudioUser
            {
                Id = own.Id,
                GamerTag = own.DisplayName,
                TeamCity = team?.City,
                TeamName = team?.Name,
                TeamColor = team?.Color,
                TeamLogo = team?.Logo,
            };
        }
    }

    /// <summary>The other coaches, for the studio's server inside the program.</summary>
    internal IReadOnlyList<LocalRival> GetRivals()
    {
        lock (gate)
        {
            // The list itself goes out and is read without the lock, so it must not change once it
            // is in the field; LoadRivals renews it before that.
            return Rivals;
        }
    }

    /// <summary>What the player has posted, for the studio's server inside the program.</summary>
    internal IReadOnlyDictionary<string, int> GetStatistics()
    {
        lock (gate)
        {
            return new Dictionary<string, int>(account?.Statistics ?? []);
        }
    }

    /// <summary>Another player by his gamer tag.</summary>
    internal LocalRival? FindRival(string gamerTag)
    {
        lock (gate)
        {
            return Rivals.FirstOrDefault(rival => rival.GamerTag.Equals(gamerTag, StringComparison.OrdinalIgnoreCase));
        }
    }

    /// <summary>Puts what the studio gives into the player's inventory, each gift once.</summary>
    internal void Receive(IReadOnlyList<StudioGift> gifts)
    {
        lock (gate)
        {
            // Count goes through the whole list, where Any would stop at the first new gift and
            // leave out the rest.
            if (account is { } own && gifts.Count(gift => own.Receive(gift.Id, gift.Item)) > 0)
            {
                Save();
            }
        }
    }

    private static string CheckOwner(LocalAccount own, EntityKey entity) =>
        own.Id == entity.Id ? own.Id : throw new BackendException("The files belong to another account.");

    private static List<LocalRival>? LoadRivals()
    {
        List<LocalRival>? known = SaveManager.Load<List<LocalRival>>(RivalsKey, Folder);
        if (known is not null && LocalRivals.Renew(known))
        {
            SaveManager.Save(known, RivalsKey, Folder);
        }

        return known;
    }

    private List<LocalRival> MeetRivals()
    {
        List<LocalRival> met = LocalRivals.Draw(Accounts.RivalsSeed);
        SaveManager.Save(met, RivalsKey, Folder);
        return met;
    }

    [MemberNotNull(nameof(account), nameof(sessionTicket))]
    private void OpenSession(LocalAccount opened)
    {
        account = opened;
        sessionTicket = RandomExtension.GenerateId();
    }

    /// <summary>
    /// Accounts without an e-mail address hold an empty one; the length check keeps an empty search
    /// from finding them.
    /// </summary>
    private LocalAccount? FindByEmail(string email) => Accounts.ListAccounts.Find(known => known.Email.Length > 0 && known.Email.Equals(email, StringComparison.OrdinalIgnoreCase));

    /// <summary>
    /// An exception in the change skips the save, so checks belong before the first assignment. If
    /// the save itself fails, the change stays in memory and goes along with the next save.
    /// </summary>
    private Task Change(Action<LocalAccount> change) => Ask(own =>
    {
        change(own);
        Save();
        return true;
    });

    /// <summary>
    /// The login is checked inside Run, under the lock, so that its failure arrives in the task.
    /// </summary>
    private Task<T> Ask<T>(Func<LocalAccount, T> answer) => Run(() => answer(account ?? throw new BackendException("Nobody is logged in.")));

    /// <summary>
    /// Works out the answer on the caller's thread, so the task is finished when it is returned.
    /// Exceptions other than those in the filter leave the call directly instead of lying in the
    /// task.
    /// </summary>
    private Task<T> Run<T>(Func<T> answer)
    {
        lock (gate)
        {
            try
            {
                return Task.FromResult(answer());
            }
            catch (Exception exception) when (exception is BackendException or SaveFileException or IOException or UnauthorizedAccessException)
            {
                // A refusal passes unchanged; a storage failure counts as lost, since the change
                // may be in memory without being stored.
                return Task.FromException<T>(exception as BackendException ?? new BackendException(exception.Message) { IsLost = true });
            }
        }
    }

    /// <summary>So that the version before, which takes a damaged one's place, knows of the stored career, too.</summary>
    private void SaveTwice()
    {
        Save();
        // Stands between the saves so that they make two versions of the file, both with the same
        // content.
        SaveManager.WriteWaiting();
        Save();
    }

    private void Save() => SaveManager.Save(Accounts, AccountsKey, Folder);
}
