namespace Vexa.Game.Baseball;

/// <summary>Who comes from abroad, or out of a letter.</summary>
public partial class BaseballSeason
{
    private const int InternationalScoutingStartDay = 45;
    private const int StarterRoll = 66;

    /// <summary>Every club has found somebody abroad this year.</summary>
    public bool HasPickedInternationalProspect { get; private set; }

    /// <summary>The scouts travel in the second half of the season.</summary>
    public bool IsInternationalScoutingOpen => !IsPreseason && !IsOffseason && !IsInPlayoffs && CurrentDay > InternationalScoutingStartDay;

    public bool IsInternationalPickDay => IsPreseason && CurrentDay == 0 && !HasPickedInternationalProspect;

    /// <summary>The coach signs one of those whom his scouts have found, or nobody; every other club finds somebody by itself.</summary>
    public void OnInternationalPickDone(BaseballTeam coachTeam, BaseballPlayer? prospect)
    {
        if (prospect is not null)
        {
            SignFromAbroad(coachTeam, prospect);
        }

        foreach (BaseballTeam team in ListTeams.Where(team => team != coachTeam))
        {
            string name = GameAssets.Get<ScoutingMetadata>().ListContinents.Sample()?.ListNames.Sample() ?? "";
            SignFromAbroad(team, RandomExtension.GetRandomBool()
                ? BaseballBatter.GenerateBatter(name, BaseballBatter.Positions.Sample()!, SportsPlayer.PlayerLevelRookie, 0)
                : BaseballPitcher.GeneratePitcher(name, SportsPlayer.PlayerLevelRookie, RandomExtension.RollD100() < StarterRoll, 0));
        }

        ScoutingEngine scouting = ScoutingEngine.GetInstance();
        string? finderId = prospect is null ? null : scouting.GetReportForProspect(prospect)?.ScoutId;
        scouting.CloseScoutingSeason(scouting.GetListScouts()?.Find(scout => scout.Id == finderId));
        HasPickedInternationalProspect = true;
    }

    /// <summary>Somebody whom nobody knows is at the door, with a bag and a glove, and asks for nothing. Nobody comes twice, wherever he has gone since.</summary>
    public override void OnStorylineReward()
    {
        List<BaseballPlayer> strangers = BaseballDataContainer.Instance.GetExistingPlayers(SportsTeam.SpecialTeamName)
            .FindAll(player => !Career.Coach.ListLegendaryPlayersCollected.Contains(player.UniqueId!));
        if (strangers.Sample() is { } stranger)
        {
            SportsTeam coachTeam = Career.Team;
            BaseballPlayer player = RecordCopy.Of(stranger);
            player.OnPlayerGenerated(true);
            Legends.Sign(this, coachTeam, player);
            BaseballSport.Feed.IntroduceStranger(coachTeam, player);
        }
    }

    private void ScoutAbroad(BaseballTeam coachTeam)
    {
        ScoutingEngine scouting = ScoutingEngine.GetInstance();
        bool isLedByComputer = IsLedByComputer(coachTeam);
        if (IsInternationalScoutingOpen)
        {
            scouting.GenerateScoutingDay();
            foreach (Scout scout in isLedByComputer ? scouting.GetListScouts()?.FindAll(scout => scout.IsWaitingADecision) ?? [] : [])
            {
                scouting.SetScoutingDecision(scout, ScoutingReportAccuracy.MEDIUM);
            }
        }
        else if (IsInternationalPickDay)
        {
            OnInternationalPickDone(coachTeam, isLedByComputer ? scouting.GetListAllProspects().MaxBy(prospect => scouting.GetReportForProspect(prospect)?.Rating ?? 0) : null);
        }
    }

    private void SignFromAbroad(BaseballTeam team, BaseballPlayer player)
    {
        player.CurrentContract = new SportsContract(1, 0, false, false) { IsInternational = true };
        player.Gender = GetSeasonConfig().GetPlayersGender();
        team.AddNewPlayer(player);
    }
}
