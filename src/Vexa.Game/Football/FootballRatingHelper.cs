namespace Vexa.Game.Football;

/// <summary>What an American football player can do, on the scouts' scale: 80 is the top.</summary>
[NotBuiltYet]
public static class FootballRatingHelper
{
    public static int GetDraftRating(FootballPlayer player) => 0;
}
