namespace Vexa.Game.League;

/// <summary>What the next star in a skill brings a player, by the rules of ratings, matches and strategies.</summary>
public sealed record TrainingGain
{
    public TrainingGain(BasketballPlayer player, BasketballPlayer.TrainingType type)
    {
        int stars = player.GetTrainingStars();
        int rating = player.GetPlayerRating();
        int next = Enumerable.Range(1, BasketballPlayer.StarsPerRatingPoint).FirstOrDefault(more => player.GetRatingWithStars(stars + more) > rating);
        StarsToRatingPoint = next == 0 ? null : next;
        StarsToStrategy = Math.Max(0, GamePlan.StarsForStrategy - stars);
        HelpsRebounds = type == BasketballPlayer.TrainingType.Rebounds;
        HelpsDefense = type == BasketballPlayer.TrainingType.Defense;
    }

    /// <summary>So many more stars, in whatever skill, raise his rating; nothing when it can't rise.</summary>
    public int? StarsToRatingPoint { get; }

    /// <summary>So many more stars until he can be given a strategy of his own; 0 when he can already.</summary>
    public int StarsToStrategy { get; }

    /// <summary>He wins one more rebound in a hundred that he fights for.</summary>
    public bool HelpsRebounds { get; }

    /// <summary>His defense is rated one point higher.</summary>
    public bool HelpsDefense { get; }
}
