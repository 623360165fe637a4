namespace Vexa.Game.Studio;

/// <summary>
/// The street clubs of the other coaches. Each grows as long as its coach cares for it, and after some time he founds another one: so there are
/// always some that have only begun.
/// </summary>
internal static class CityClubs
{
    private const int DaysOfClub = 540;
    private const int BestRating = 98;

    /// <summary>Whoever plays all the games there are comes two thirds of the way in that time.</summary>
    private const double DaysToGrow = 200;

    private const int MostLearned = 100;
    private const int Spread = 7;
    private const int MostDistance = 10;

    /// <summary>When there is nobody so near.</summary>
    private const int Neighbours = 8;

    private const int PointsADay = 65;

    /// <summary>How good its five are, from 20 to 100.</summary>
    public static double GetRating(Coach coach) =>
        MpCityTeam.FirstRating + (BestRating - MpCityTeam.FirstRating) * (1 - Math.Exp(-GetAge(coach).Days * (0.2 + coach.Diligence) / DaysToGrow));

    public static int GetLeaguePoints(Coach coach) => (int)(GetAge(coach).Days * coach.Diligence * PointsADay);

    /// <summary>He stands where he wins as often as he loses, or a little above.</summary>
    public static double GetTowerLevel(Coach coach) => 1 + (GetRating(coach) - MpCityTeam.FirstRating) / CityDesk.RatingsALevel + coach.Roll("city tower", GetAge(coach).Number) * 4;

    /// <summary>Somebody whose club is about that good.</summary>
    public static Coach DrawNear(Coaches coaches, double rating)
    {
        List<(Coach Coach, double Distance)> near = [.. coaches.All.Select(coach => (coach, Math.Abs(GetRating(coach) - rating))).OrderBy(other => other.Item2)];
        int fair = near.Count(other => other.Distance <= MostDistance);
        return near.GetRange(0, Math.Min(near.Count, Math.Max(fair, Neighbours))).Sample().Coach ?? throw new StudioRefusal("studio_refused_nobody");
    }

    /// <param name="coach">Whose club it is.</param>
    /// <param name="rating">How good its five are.</param>
    public static MpCityTeam Create(Coach coach, double rating) => GameWorld.Current.Random.DrawFor($"{coach.GamerTag} city {GetAge(coach).Number}", () =>
    {
        MpCityTeam club = new() { Success = true, GamerTag = coach.GamerTag, TeamLogo = coach.Person.Team.Logo, MainColor = coach.Person.Team.Color };
        club.Init(GameAssets.Get<CityStreet>().InventName(), GameAssets.Get<ProceduralTextMetadata>());
        // Nobody learns more, but the guards of the highest floors can.
        int most = rating > MostLearned ? int.MaxValue : MostLearned;
        foreach (MpCityPlayer player in club.ListPlayers)
        {
            for (int i = 0; i < MpCityPlayer.RatingsCount; i++)
            {
                int wanted = (int)Math.Round(rating + RandomExtension.NextDouble(-Spread, Spread));
                player.AddRating(i, Math.Clamp(wanted, 1, most) - player.GetRating(i));
            }
        }

        return club;
    });

    private static (int Number, int Days) GetAge(Coach coach)
    {
        (int number, int days) = Math.DivRem(StudioClock.Today + (int)(coach.Roll("city", 0) * DaysOfClub), DaysOfClub);
        return (number, days);
    }
}
