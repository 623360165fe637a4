using System.Text.Json;

namespace Vexa.Game.Studio;

/// <summary>
/// Where the studio's server inside the program lives: a world of its own with the player's clock, whose files lie in a folder beside the
/// careers. Whatever runs here finds no career, so that no rule of the studio can read or change one.
/// </summary>
internal sealed class StudioWorld
{
    private const string AccountsFolder = "Accounts";

    /// <summary>One line a mode.</summary>
    private static readonly StudioDesk[] Desks =
    [
        new PublicDesk(),
        new UserDesk(),
        new LineupDesk(),
        new RankedDesk(),
        new FriendlyDesk(),
        new BoardsDesk(),
        new ContestDesk(),
        new TowerDesk(),
        new PassDesk(),
        new DuelDesk(),
        new InboxDesk(),
        new HistoryDesk(),
        new MatchUpDesk(),
        new LiveEventDesk(),
        new SoloEventDesk(),
        new ArenaDesk(),
        new TaskDesk(),
        new WeeklyDesk(),
        new GuildDesk(),
        new TalkDesk(),
        new SagaDesk(),
        new JourneyDesk(),
        new LeagueDesk(),
        new CardDesk(),
        new CityDesk(),
        new DungeonDesk(),
    ];

    private static readonly (string Path, StudioDesk Desk)[] Table =
        [.. Desks.SelectMany(desk => desk.Paths.Select(path => (path, desk))).OrderByDescending(entry => entry.path.Length)];

    private readonly Lock gate = new();
    private readonly GameWorld world;
    private StudioAccount? open;

    public StudioWorld()
    {
        GameWorld outside = GameWorld.Current;
        // With a seed, because what is drawn for one person has to be the same each time, ids included.
        world = new GameWorld(Path.Combine(outside.SaveRoot, "Studio"), outside.Random.IsSeeded ? 1UL : (ulong)Environment.TickCount64, outside.Clock)
        {
            SaveClaim = outside.SaveClaim,
        };
        outside.Inner.Add(world);
        SaveProblems told = outside.Single<SaveProblems>();
        using IDisposable entered = world.Enter();
        world.Single<SaveProblems>().PassOnTo(told);
    }

    public static StudioWorld Instance => GameWorld.Current.Single<StudioWorld>();

    /// <summary>One request after the other. A refusal is an answer, too: it says why.</summary>
    public StudioReply Answer(StudioRequest request, bool isForm)
    {
        lock (gate)
        {
            using IDisposable entered = world.Enter();
            try
            {
                return new StudioReply(Write(Ask(request, isForm)), [.. open?.Gifts ?? []]);
            }
            catch (StudioRefusal refusal)
            {
                open = null;
                return new StudioReply(Write(new MpApiResponse { Error = refusal.Message, ErrorType = refusal.TextKey }), []);
            }
            catch
            {
                open = null;
                throw;
            }
        }
    }

    /// <summary>Mends what the studio keeps and copies it, like a career at its start.</summary>
    public void BackUp()
    {
        using IDisposable entered = world.Enter();
        if (Directory.Exists(SaveManager.DetermineSavePath(AccountsFolder)))
        {
            SaveManager.CopyFolder(AccountsFolder, SaveFolders.GetCopyFolder(AccountsFolder), false);
        }
    }

    /// <summary>Whoever plays here, as every mode knows him.</summary>
    public static StudioUser Describe(StudioAccount account, StudioVisitor visitor)
    {
        StudioUser user = RecordCopy.Of(visitor.Account!);
        foreach (StudioDesk desk in Desks)
        {
            desk.Describe(account, visitor, user);
        }

        return user;
    }

    private static string Write(object? answer) => answer is null ? "null" : JsonConverter.ToJson(answer);

    private object? Ask(StudioRequest request, bool isForm)
    {
        StudioDesk desk = Array.Find(Table, entry => request.Path.StartsWith(entry.Path, StringComparison.Ordinal)).Desk ?? throw new StudioRefusal("studio_refused_unknown");
        if (request.Visitor.Account is not { Id: { } id })
        {
            return desk.IsOpenToAll ? desk.Answer(request, new StudioAccount()) : throw new StudioRefusal("studio_refused_session");
        }

        if (open?.Id != id)
        {
            open = SaveManager.Load<StudioAccount>(id, AccountsFolder) ?? new StudioAccount { Id = id };
            open.Renew();
        }

        string requestId = request["requestId"];
        if (open.Answered.Find(requestId) is { } known)
        {
            return JsonConverter.FromJson<JsonElement>(known);
        }

        object? answer = desk.Answer(request, open);
        if (isForm)
        {
            open.Letters.Notice(open, Coaches.Of(request.Visitor.Rivals));
            if (requestId.Length > 0)
            {
                open.Answered.Add(requestId, JsonConverter.ToJson(answer));
            }
        }

        if (isForm)
        {
            Store(open);
        }
        else if (open.HasToBeStored)
        {
            open.HasToBeStored = false;
            SaveManager.Save(open, id, AccountsFolder);
        }

        return answer;
    }

    /// <summary>Before the player hears of it: his career stores its half right after the answer, and a crash between them may cost neither side anything.</summary>
    private static void Store(StudioAccount account)
    {
        try
        {
            // What else a desk has noted, such as box scores, comes first: the account speaks of it.
            SaveManager.Flush();
            account.HasToBeStored = false;
            SaveManager.SaveAtOnce(account, account.Id, AccountsFolder);
        }
        catch (SaveFileException exception)
        {
            Logger.LogException(exception);
            throw new StudioRefusal("studio_refused_disk");
        }
    }
}
