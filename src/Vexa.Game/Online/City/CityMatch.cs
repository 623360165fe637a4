namespace Vexa.Game.Online;

/// <summary>Two city clubs in the street: five against five, up to 21.</summary>
public static class CityMatch
{
    /// <summary>Before the place of one of the coach's five in the avatar text that shows him as he stands in the street.</summary>
    public const string AvatarPrefix = "street/";

    public const int RatingsAGrade = 15;
    private const double DefenseScale = 0.6;
    private const int DefenseIndex = 4;

    public static Task<OnlineMatch> Play(MpCityTeam own, MpCityTeam opponent) =>
        OnlineMatch.Play(GenerateBasketballTeamFromCityTeam(own, isOwn: true), GenerateBasketballTeamFromCityTeam(opponent), new BasketGameConfig { IsStreetGame = true }, isStreetGame: true);

    /// <param name="club">Its five play.</param>
    /// <param name="isOwn">They look like those in the coach's street; others have the faces that follow from their ids.</param>
    public static BasketballTeam GenerateBasketballTeamFromCityTeam(MpCityTeam club, bool isOwn = false)
    {
        BasketballTeam team = new("", club.TeamName, club.MainColor) { Logo = club.TeamLogo, CoachName = club.GamerTag ?? "" };
        foreach ((int place, MpCityPlayer rated) in club.ListPlayers.Take(MpCityTeam.PlayersCount).Index())
        {
            BasketballPlayer player = new() { Id = rated.Id, Name = rated.Name, Position = rated.Position, AvatarUrl = isOwn ? GetAvatarText(place) : null };
            player.ApplyGradesFromCustomRosterData(
                Scale100RatingToGradeRating(rated.ShootingRating),
                Scale100RatingToGradeRating(rated.Shooting3Rating),
                Scale100RatingToGradeRating(rated.ReboundsRating),
                Scale100RatingToGradeRating(rated.PassingRating),
                GetDefense(rated.DefenseRating));
            team.AddNewPlayer(player);
        }

        (team.MainOffenseStrategy, team.SecondaryOffenseStrategy) = (club.MainOffenseStrategy, club.SecondaryOffenseStrategy);
        (team.MainDefenseStrategy, team.SecondaryDefenseStrategy) = (club.MainDefenseStrategy, club.SecondaryDefenseStrategy);
        return team;
    }

    /// <param name="place">From 0, in the order in which the five stand in the street.</param>
    public static string GetAvatarText(int place) => FormattableString.Invariant($"{AvatarPrefix}{place}");

    /// <summary>Who is better than 100 has the best grade there is.</summary>
    public static int Scale100RatingToGradeRating(int ratingOver100) => Math.Min(ratingOver100 / RatingsAGrade, BasketballRatingHelper.Grades.Count - 1);

    /// <summary>How good somebody is with it on the court.</summary>
    /// <param name="index">As in <see cref="MpCityPlayer.GetRating(int)"/>.</param>
    /// <param name="rating">From 0 to 100.</param>
    public static string GetLetter(int index, int rating) =>
        index == DefenseIndex ? BasketballRatingHelper.GetRatingLetter(GetDefense(rating)) : BasketballRatingHelper.Grades[Scale100RatingToGradeRating(rating)];

    private static int GetDefense(int rating) => (rating * DefenseScale).TruncateToInt();
}
