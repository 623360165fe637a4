namespace Vexa.Game.Studio;

/// <summary>Sets the week's event for one alone, and opens its games. How far the player has come is kept on his side.</summary>
internal sealed class SoloEventDesk : StudioDesk
{
    public const int Games = 5;

    private const string Play = "game/play/liveEvent/solo/play";
    private const string Played = "game/play/liveEvent/solo/played";

    public override IReadOnlyList<string> Paths => [Play, Played];

    public override object? Answer(StudioRequest request, StudioAccount account)
    {
        switch (request.Path)
        {
            case Play:
                return account.SoloGames.Now < Games ? new MpApiResponse { Success = true } : throw new StudioRefusal("mp_live_solo_energy_error");
            case Played:
                bool hasWon = request.GetScore("d") > request.GetScore("v");
                account.SoloGames.Add(1);
                account.OnGamePlayed(hasWon);
                return new MpApiResponse { Success = true };
            default:
                throw Unknown();
        }
    }

    /// <summary>
    /// The week is part of the id: whoever has played an event can play it again when its turn comes. How far he has come is kept by that id, so
    /// another order of the events would take it from him in the middle of a week.
    /// </summary>
    public static LiveEvent Create(int week)
    {
        List<SoloEvents.Entry> events = GameAssets.Get<SoloEvents>().ListEvents;
        SoloEvents.Entry entry = events[week % events.Count];
        string key = $"live_solo_{entry.Id}";
        return new LiveEvent
        {
            Id = $"solo-{week}-{entry.Id}",
            Name = key,
            Description = key + "_text",
            RewardLabel = "live_solo_goal",
            PointsLabel = "live_solo_points",
            EventOverMessage = "live_solo_over",
            Color = entry.Color,
            TrimColor = "#F6C14A",
            MaxEnergy = Games,
            StartDateTs = StudioClock.GetStart(StudioClock.GetMonday(week)) / 1000,
            EndDateTs = StudioClock.GetEndOfWeek(week) / 1000,
            WinPointsBonus = entry.Scoring.WinPointsBonus,
            LossPointsBonus = entry.Scoring.LossPointsBonus,
            IsEnabled = true,
            HasShopOfferAttached = WeeklyDesk.IsForSale(entry.Guest, week),
            ShopOfferLabel = "weekly_all_players",
            GameConfig = entry.Modifiers.Length > 0 ? BasketGameConfig.GetConfigFromModifier(entry.Modifiers) : null,
            GuestEventPlayer = entry.Guest is { } guest && EventPlayers.Find(guest) is { } player ? player.ToCompactPlayer() : null,
            ScoringConfig = entry.Scoring,
            Reward = new LiveEventReward { ListSteps = entry.Steps },
            // Its name is a text; the window fills it in.
            OpponentTeam = CoachTeams.CreateCompact($"solo {entry.Id}", new TeamAvatar("", key + "_team", entry.Color, entry.Logo), entry.Strength, 0),
        };
    }
}
