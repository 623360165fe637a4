namespace Vexa.Game.Sports;

/// <summary>
/// The yearly draft. Before its day the room holds the class to scout; on its day the teams pick one after the other, the worst first.
/// Nothing leaves the room before <see cref="Finish"/>, but every pick is stored: a draft that is broken off goes on where it was.
/// </summary>
public partial class DraftRoom
{
    private readonly CommonDraftEngine draftEngine = Career.Sport.CreateDraftEngine();
    private readonly List<SportsTeam> order;
    private readonly List<DraftPick> picks = [];

    protected DraftRoom(Season season, DraftClass draftClass)
    {
        Season = season;
        DraftClass = draftClass;
        IsDraftDay = season.IsDraftOpen;
        order = CommonDraftEngine.GetSortedTeamsForDraft(season, [.. season.Teams]);
        ResumePicks();
    }

    public DraftClass DraftClass { get; }

    protected Season Season { get; }

    /// <summary>The teams may pick; otherwise the class can only be scouted.</summary>
    public bool IsDraftDay { get; }

    /// <summary>In which the teams pick in each round, before traded picks.</summary>
    public IReadOnlyList<SportsTeam> Order => order;

    public IReadOnlyList<DraftPick> Picks => picks;

    /// <summary>Counted from 1.</summary>
    public int Round => picks.Count / order.Count + 1;

    public bool IsOver => Round > Season.DraftRoundsNumber;

    /// <summary>The team whose turn it is: the owner of the slot, or who got the pick from him in a trade.</summary>
    public SportsTeam PickingTeam => DraftSlot.Of(Season, SlotOwner, Round, picks.Count + 1).Owner;

    public bool IsCoachsTurn => CanPick && !Season.IsLedByComputer(PickingTeam);

    /// <summary>The coach's scouts can only pick for him in his own slot, and when all three jobs are filled.</summary>
    public bool CanScoutsPick => IsCoachsTurn && PickingTeam == SlotOwner && HasAllScouts;

    public static bool HasAllScouts => ScoutingEngine.GetInstance().GetDraftScouts() is { LeaderScout: not null, ForwardsScout: not null, GuardsScout: not null };

    private bool CanPick => IsDraftDay && !IsOver;

    private SportsTeam SlotOwner => order[picks.Count % order.Count];

    public static async Task<DraftRoom> Open(Season season) => new(season, await GetDraftClass(season));

    /// <summary>The computer picks for the team whose turn it is; for the coach, these are his scouts. A team for which that fails passes.</summary>
    public DraftPick PickByComputer()
    {
        SportsTeam team = PickingTeam;
        SportsPlayer? player = null;
        Guard.Run("a draft pick", () => player = draftEngine.ChoosePlayerToDraft(DraftClass, team));
        Logger.Log($"{player?.Name} is drafted by {team.City}");
        return DraftPlayer(player);
    }

    /// <summary>Records the pick of the team whose turn it is; without a player it passes.</summary>
    public DraftPick DraftPlayer(SportsPlayer? player)
    {
        if (!CanPick)
        {
            throw new InvalidOperationException("No team can pick now.");
        }

        DraftPick pick = Record(PickingTeam, player);
        StorePicks();
        return pick;
    }

    /// <summary>Stores what was found out about the prospects. The stored class also keeps those picked today, until the draft is over.</summary>
    public void SaveScouting()
    {
        List<SportsPlayer> prospects = [.. DraftClass.GetProspects()];
        DraftClass.TakePlayers([.. prospects, .. picks.Select(pick => pick.Player).OfType<SportsPlayer>()]);
        DataContainer.Instance.SaveDraftClass(DraftClass);
        DraftClass.TakePlayers(prospects);
    }

    /// <summary>The career's draft class, or a new one when there is none that suffices for everyone.</summary>
    protected static async Task<DraftClass> GetDraftClass(Season season) =>
        DataContainer.Instance.GetDraftClass<DraftClass>() is { } draftClass
        && draftClass.GetProspects().Count >= season.DraftRoundsNumber * season.Teams.Count
            ? draftClass
            : await season.GenerateDraftClass();

    private DraftPick Record(SportsTeam team, SportsPlayer? player)
    {
        DraftPick pick = new(picks.Count + 1, Round, team, player);
        if (player is not null)
        {
            player.DraftRound = pick.Round;
            player.DraftPick = pick.Number;
            player.DraftYear = Season.GetSeasonConfig().OriginYear + (DataContainer.Instance.GetPlayer()?.SeasonsCount ?? 1) - 1;
            DraftClass.TakePlayers([.. DraftClass.GetProspects().Where(prospect => prospect != player)]);
        }

        picks.Add(pick);
        return pick;
    }
}
