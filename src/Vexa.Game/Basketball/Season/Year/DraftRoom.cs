namespace Vexa.Game.Basketball;

/// <summary>
/// The yearly draft. Before its day the room holds the class to scout; on its day the teams pick one after the other, the worst first.
/// Nothing leaves the room before <see cref="Finish"/>, but every pick is stored: a draft that is broken off goes on where it was.
/// </summary>
public sealed partial class DraftRoom
{
    private readonly BasketballSeason season;
    private readonly BasketballDraftEngine draftEngine = DataContainer.Instance.GetDraftEngine<BasketballDraftEngine>();
    private readonly List<BasketballTeam> order;
    private readonly List<DraftPick> picks = [];

    private DraftRoom(BasketballSeason season, BasketballDraftClass draftClass)
    {
        this.season = season;
        DraftClass = draftClass;
        IsDraftDay = season.isDraftOpen;
        order = CommonDraftEngine.GetSortedTeamsForDraft(season, season.ListTeams);
    }

    public BasketballDraftClass DraftClass { get; }

    /// <summary>The teams may pick; otherwise the class can only be scouted.</summary>
    public bool IsDraftDay { get; }

    /// <summary>In which the teams pick in each round, before traded picks.</summary>
    public IReadOnlyList<BasketballTeam> Order => order;

    public IReadOnlyList<DraftPick> Picks => picks;

    /// <summary>Counted from 1.</summary>
    public int Round => picks.Count / order.Count + 1;

    public bool IsOver => Round > season.DraftRoundsNumber;

    /// <summary>The team whose turn it is: the owner of the slot, or who got the pick from him in a trade.</summary>
    public BasketballTeam PickingTeam => DraftSlot.Of(season, SlotOwner, Round, picks.Count + 1).Owner;

    public bool IsCoachsTurn => CanPick && !season.IsLedByComputer(PickingTeam);

    /// <summary>The coach's scouts can only pick for him in his own slot, and when all three jobs are filled.</summary>
    public bool CanScoutsPick => IsCoachsTurn && PickingTeam == SlotOwner && HasAllScouts;

    public static bool HasAllScouts => ScoutingEngine.GetInstance().GetDraftScouts() is { LeaderScout: not null, BattingScout: not null, PitchingScout: not null };

    private bool CanPick => IsDraftDay && !IsOver;

    private BasketballTeam SlotOwner => order[picks.Count % order.Count];

    /// <summary>Opens the room with the career's draft class, or a new one when there is none that suffices for everyone.</summary>
    public static async Task<DraftRoom> Open(BasketballSeason season)
    {
        BasketballDraftClass? draftClass = DataContainer.Instance.GetDraftClass<BasketballDraftClass>();
        if (draftClass is null || draftClass.ListPlayers.Count < season.DraftRoundsNumber * season.ListTeams.Count)
        {
            draftClass = await Sports.DraftClass.GenerateDraftClass<BasketballDraftClass>(season.IsWomenLeague);
            Guard.Run("the famous prospects", () => AddFamousProspects(season, draftClass));
        }

        DraftRoom room = new(season, draftClass);
        room.ResumePicks();
        return room;
    }

    /// <summary>The computer picks for the team whose turn it is; for the coach, these are his scouts. A team for which that fails passes.</summary>
    public DraftPick PickByComputer()
    {
        BasketballTeam team = PickingTeam;
        BasketballPlayer? player = null;
        Guard.Run("a draft pick", () => player = draftEngine.ChoosePlayerToDraft(DraftClass, team));
        Logger.Log($"{player?.name} is drafted by {team.city}");
        return DraftPlayer(player);
    }

    /// <summary>Records the pick of the team whose turn it is; without a player it passes.</summary>
    public DraftPick DraftPlayer(BasketballPlayer? player)
    {
        if (!CanPick)
        {
            throw new InvalidOperationException("No team can pick now.");
        }

        DraftPick pick = Record(PickingTeam, player);
        StorePicks();
        return pick;
    }

    private DraftPick Record(BasketballTeam team, BasketballPlayer? player)
    {
        DraftPick pick = new(picks.Count + 1, Round, team, player);
        if (player is not null)
        {
            player.draftRound = pick.Round;
            player.DraftPick = pick.Number;
            player.DraftYear = season.GetSeasonConfig().OriginYear + (DataContainer.Instance.GetPlayer()?.SeasonsCount ?? 1) - 1;
            DraftClass.ListPlayers.Remove(player);
        }

        picks.Add(pick);
        return pick;
    }

    /// <summary>Stores what was found out about the prospects. The stored class also keeps those picked today, until the draft is over.</summary>
    public void SaveScouting()
    {
        List<BasketballPlayer> picked = [.. picks.Select(pick => pick.Player).OfType<BasketballPlayer>()];
        DraftClass.ListPlayers.AddRange(picked);
        DataContainer.Instance.SaveDraftClass(DraftClass);
        DraftClass.ListPlayers.RemoveAll(picked.Contains);
    }

    private static void AddFamousProspects(BasketballSeason season, BasketballDraftClass draftClass)
    {
        bool hasHallOfFamersSon = draftClass.AddProspectsFromHallOfFame(season);
        bool hasFriendsSon = draftClass.AddProspectsFromMpFriend();
        if (hasHallOfFamersSon || hasFriendsSon)
        {
            DataContainer.Instance.SaveDraftClass(draftClass);
        }
    }
}
