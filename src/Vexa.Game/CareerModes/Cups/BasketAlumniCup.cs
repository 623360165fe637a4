using System.Globalization;

namespace Vexa.Game.CareerModes;

/// <summary>The cup of the six best universities, each with its alumni from the league. They play as copies: nothing of it touches the league.</summary>
[SavedRecord]
public class BasketAlumniCup : BasketWorldCup
{
    private const int PlayingUniversities = 6;
    private const int InterestedUniversities = 3;
    private const int LeastPlayers = 10;

    /// <summary>The university whose alumni the coach leads, or -1.</summary>
    public int CoachUniversityId { get; private set; } = -1;

    public List<UniversityData> GetListPlayingUniversities() =>
        [.. UniversityEngine.GetInstance().GetRankedListUniversities().Take(PlayingUniversities)];

    public override void GenerateTeams<T>(T season, ScoutingMetadata scoutingMetadata)
    {
        List<BasketballPlayer> players = RecordCopy.Of(((BasketballSeason)(Season)season).GetAllListPlayers());
        int gender = season.GetSeasonConfig().GetPlayersGender();
        foreach (UniversityData university in GetListPlayingUniversities())
        {
            BasketballTeam team = CreateTeam(university);
            AddPlayersToTeam(team, players.Where(player => player.UniversityId == university.Id).OrderByDescending(player => player.GetPlayerRating()), gender);
            ListTeams.Add(team);
        }
    }

    /// <summary>The friendliest universities ask him, by their place in the cup.</summary>
    public List<int> GetListInterestedTeamsForCoach()
    {
        List<UniversityData> universities = GetListPlayingUniversities();
        return [.. universities.OrderByDescending(university => university.Friendship).Take(InterestedUniversities).Select(university => universities.IndexOf(university))];
    }

    public override void AcceptToCoachTeam(int index)
    {
        CoachUniversityId = GetListPlayingUniversities()[index].Id;
        CoachedContinentIdByPlayer = index;
    }

    /// <summary>Brings an alumnus to the coach's team. False when he is there already.</summary>
    public bool InvitePlayer(BasketballPlayer player)
    {
        if (GetCoachTeam<BasketballTeam>() is not { } own || own.GetBasketballPlayerById(player.Id) is not null)
        {
            return false;
        }

        own.AddNewPlayer(RecordCopy.Of(player));
        return true;
    }

    /// <summary>False when the coach's team would be too small without him.</summary>
    public bool DismissPlayer(string playerId)
    {
        if (GetCoachTeam<BasketballTeam>() is not { ListPlayers.Count: > LeastPlayers } own)
        {
            return false;
        }

        List<BasketballPlayer> starters = own.GetStarters();
        own.RemovePlayerById(playerId);
        own.ReplaceLostStarters(starters);
        return true;
    }

    public override void PrepareTeamForCup()
    {
        base.PrepareTeamForCup();
        Career.Feed.AddAlumniCupOpeningMessage();
    }

    public override void FinishWorldCup<T>(Season season)
    {
        base.FinishWorldCup<T>(season);
        GiveAwardToCoach(season, SportsTeam.AwardAlumniCup);
    }

    /// <summary>Only the world cup's champion is announced.</summary>
    public override void SendEndOfCupMessages<T>(T? championTeam) where T : class
    {
    }

    public override bool IsWorldCup() => false;

    private static BasketballTeam CreateTeam(UniversityData university)
    {
        UniversityEngine universities = UniversityEngine.GetInstance();
        BasketballTeam team = new() { CoachName = university.CoachName };
        if (universities.UniversityMetadatas.GetMetadataById(university.Id) is { } metadata)
        {
            team.Id = metadata.Id.ToString(CultureInfo.InvariantCulture);
            team.City = universities.GetUniversityName(metadata, university);
            team.Logo = metadata.Name;
            team.Color = "#" + universities.GetUniversityColor(metadata, ColorUtils.ParseColor, university).ToHexRgb();
        }

        return team;
    }
}
