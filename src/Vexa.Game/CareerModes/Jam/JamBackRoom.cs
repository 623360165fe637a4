namespace Vexa.Game.CareerModes;

/// <summary>
/// Where a jam coach bends the rules of his league for training points. What is refused is refused with the key of the reason; what is
/// done happens whole, payment included, or not at all.
/// </summary>
public sealed class JamBackRoom(BasketballSeason season, BasketballTeam team)
{
    public const int DaysTraveled = 5;

    private const int LastTravelDay = 64;
    private const int RichBudget = 120;
    private const int Loot = 5;
    private const int FullEnergy = 100;

    public static JamPrices Prices => GameAssets.Get<JamPrices>();

    private bool IsTimeForTravel => season is { IsPreseason: false, IsOffseason: false, IsInPlayoffs: false, CurrentDay: <= LastTravelDay };

    /// <summary>Nobody travels past the draft.</summary>
    private int DaysToTravel => season.CurrentDay < season.DraftDay ? Math.Min(DaysTraveled, season.DraftDay - season.CurrentDay) : DaysTraveled;

    /// <summary>Why the activity can't be done now; nothing when it can.</summary>
    public string? GetRefusal(JamActivity activity) =>
        BasketballDataContainer.Instance.GetCurrentGame() is not null ? "jam_game_progress_error"
        : !CanPay(activity) ? "jam_price_error"
        : GetObstacle(activity);

    public bool CanPay(JamActivity activity) => team.TrainingPoints >= Prices[activity];

    /// <summary>Why nobody could do it now, however many points he has.</summary>
    public string? GetObstacle(JamActivity activity) => activity switch
    {
        JamActivity.StolenPayroll => ListRichTeams().Count == 0 ? "jam_steal_payroll_error_none" : null,
        JamActivity.EnergyDrink => team.ListPlayers.TrueForAll(player => player.Energy >= FullEnergy) ? "jam_energy_error" : null,
        JamActivity.TimeTravel => !IsTimeForTravel ? "jam_time_travel_error" : season.IsDraftOpen ? "jam_time_travel_error_draft" : null,
        JamActivity.RookieContract when ListCandidates(activity).Count == 0 => "jam_force_rookie_contract_error_none",
        JamActivity.MakeAllStar when ListCandidates(activity).Count == 0 => "jam_make_as_error",
        JamActivity.Healing when ListCandidates(activity).Count == 0 => "jam_heal_error",
        _ => null,
    };

    /// <summary>Whom of his own players the coach can choose for it.</summary>
    public List<BasketballPlayer> ListCandidates(JamActivity activity) => activity switch
    {
        JamActivity.RookieContract => team.ListPlayers.FindAll(player =>
            player is { PlayerLevel: not SportsPlayer.PlayerLevelRookie, CurrentContract.Money: > 0 }),
        JamActivity.MakeAllStar => team.ListPlayers.FindAll(player => player.PlayerLevel != SportsPlayer.PlayerLevelAllStar),
        JamActivity.Healing => team.ListPlayers.FindAll(player => player.IsInjured()),
        _ => [.. team.ListPlayers],
    };

    /// <summary>Why it can't be done to this player; nothing when it can.</summary>
    public static string? GetRefusal(JamActivity activity, BasketballPlayer player) => activity switch
    {
        JamActivity.RookieContract when player.NextContract is not null => "jam_force_rookie_contract_error_extension",
        JamActivity.Injury when player.IsInjured() => "jam_injury_error_injured",
        _ => null,
    };

    public Task<CareerStepResult> ForceRookieContract(BasketballPlayer player) =>
        Do(JamActivity.RookieContract, "jam_rookie_contract", () => player.CurrentContract = season.WriteContract(1));

    public Task<CareerStepResult> Injure(BasketballTeam victims, BasketballPlayer player) => Do(JamActivity.Injury, "jam_injury", () =>
    {
        player.GetAnInjury(true);
        if (season.IsLedByComputer(victims))
        {
            victims.OrganizePositions();
        }
    });

    /// <summary>One of the clubs that would hardly miss the money.</summary>
    public BasketballTeam? PickRichTeam() => ListRichTeams().Sample();

    public Task<CareerStepResult> StealPayroll(BasketballTeam victim) => Do(JamActivity.StolenPayroll, "jam_steal_payroll", () =>
    {
        victim.AddMoneyBonus(-Loot);
        team.AddMoneyBonus(Loot);
    });

    public Task<CareerStepResult> ServeEnergyDrink() => Do(JamActivity.EnergyDrink, "jam_energy", () => team.ApplyEnergyBonus(FullEnergy));

    /// <summary>Both leave for good, and he who was made of them takes their place.</summary>
    public Task<CareerStepResult> Merge(BasketballPlayer first, BasketballPlayer second, BasketballPlayer merged) => Do(JamActivity.Merge, "jam_merge", () =>
    {
        team.RemovePlayerById(first.Id);
        team.RemovePlayerById(second.Id);
        team.AddNewPlayer(merged);
        if (season.GetSeasonConfig().IsAutoGeneratingAvatars)
        {
            DataContainer.Instance.SetDefaultAvatarToPlayer(merged, merged.IsFemale(), true, false);
        }

        team.OrganizePositions();
        season.FillRoster(team);
    });

    public Task<CareerStepResult> Retire(BasketballPlayer player) => Do(JamActivity.Retirement, "jam_force_retire", () =>
    {
        List<BasketballPlayer> starters = team.GetStarters();
        Retirement.Release(season, team, player, true);
        team.ReplaceLostStarters(starters);
        season.FillRoster(team);
    });

    /// <summary>His games are played as when he asks for the result only, by his difficulty. A day that fails takes the whole journey back.</summary>
    public Task<CareerStepResult> TravelThroughTime() => Do(JamActivity.TimeTravel, "jam_time_travel", async () =>
    {
        for (int days = DaysToTravel; days > 0; days--)
        {
            if (TodaysMatch.PlayToResult(season) is { } match)
            {
                await MatchBooking.Book(season, match);
            }

            await DevMenu.AdvanceXDays(season, 1);
        }
    });

    public Task<CareerStepResult> MakeAllStar(BasketballPlayer player) =>
        Do(JamActivity.MakeAllStar, "jam_make_as", () => player.UpgradePlayerLevel(SportsPlayer.PlayerLevelAllStar));

    public Task<CareerStepResult> Heal(BasketballPlayer player) => Do(JamActivity.Healing, "jam_heal", () => player.InjuryDays = 0);

    private Task<CareerStepResult> Do(JamActivity activity, string source, Action act) => Do(activity, source, () =>
    {
        act();
        return Task.CompletedTask;
    });

    private Task<CareerStepResult> Do(JamActivity activity, string source, Func<Task> act)
    {
        if (GetRefusal(activity) is { } refusal)
        {
            throw new InvalidOperationException($"{activity} is not possible now: {refusal}");
        }

        return CareerStep.Run(async () =>
        {
            BasketballDataContainer.Instance.ExpectCurrent(season);
            ClubPurse.Pay(team, Prices[activity], source);
            await act();
            Career.Save(withGameDays: false);
        });
    }

    private List<BasketballTeam> ListRichTeams() => season.ListTeams.FindAll(other => other.Id != team.Id && other.TeamMoney > RichBudget);
}
