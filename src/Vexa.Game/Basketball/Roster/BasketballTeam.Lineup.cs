namespace Vexa.Game.Basketball;

/// <summary>Who starts, in which order the bench follows, and how the team plays.</summary>
public partial class BasketballTeam
{
    private const int StartersCount = 5;
    private const int InjuryMalus = 25;
    private const int StarRating = 90;
    private const int MostAtAPosition = 4;

    public override IEnumerable<SportsPlayer> GetLineup() => GetStarters();

    public List<BasketballPlayer> GetStarters() => ListPlayers.GetRange(0, Math.Min(StartersCount, ListPlayers.Count));

    /// <summary>-1 when every starter stands at his own position.</summary>
    public int GetFirstIncorrectStarterPosition()
    {
        for (int i = 0; i < Math.Min(StartersCount, ListPlayers.Count); i++)
        {
            if (ListPlayers[i].Position != i)
            {
                return i;
            }
        }

        return -1;
    }

    public bool HasTeamStartersAtCorrectPosition() => GetFirstIncorrectStarterPosition() == -1;

    public override bool IsLineupInOrder() => HasTeamStartersAtCorrectPosition();

    /// <summary>Overtime is played as the fourth quarter.</summary>
    public RotationStrategy GetRotationStrategyForQuarter(int quarter) => quarter switch
    {
        2 => SecondQuarterRotationStrategy,
        3 => ThirdQuarterRotationStrategy,
        >= 4 => FourthQuarterRotationStrategy,
        _ => FirstQuarterRotationStrategy,
    };

    /// <summary>
    /// Puts the best healthy player of each position on the floor, or one of the next position where there is none,
    /// and the others behind them by position.
    /// </summary>
    public override void OrganizePositions() => ListPlayers = Organize(ListPlayers);

    /// <summary>
    /// Some of those who started have left. The others keep their places, and the best who plays there, or next to it, takes each that is free.
    /// </summary>
    public void ReplaceLostStarters(IReadOnlyList<BasketballPlayer> formerStarters)
    {
        for (int slot = 0; slot < Math.Min(formerStarters.Count, ListPlayers.Count); slot++)
        {
            BasketballPlayer? starter = HasPlayer(formerStarters[slot])
                ? formerStarters[slot]
                : ListPlayers.Skip(slot)
                    .Except(formerStarters)
                    .OrderBy(player => Math.Abs(player.Position - slot))
                    .ThenByDescending(GetEffectiveRating)
                    .FirstOrDefault();
            if (starter is not null)
            {
                SwapPlayers(ListPlayers[slot], starter);
            }
        }
    }

    /// <summary>Who starts at a substitute's position and is at least as good. Nobody when something else keeps him on the bench.</summary>
    public BasketballPlayer? FindBetterStarter(BasketballPlayer player)
    {
        List<BasketballPlayer> starters = GetStarters();
        return starters.Contains(player) ? null : starters.Find(starter => starter.Position == player.Position && starter.GetPlayerRating() >= player.GetPlayerRating());
    }

    /// <summary>The best healthy substitute who is better than whoever starts in his place.</summary>
    public BasketballPlayer? FindBetterSubstitute() => ListPlayers.Skip(StartersCount)
        .Where(player => !player.IsInjured() && player.GetPlayerRating() > ListPlayers[player.Position].GetPlayerRating())
        .MaxBy(player => player.GetPlayerRating());

    /// <summary>
    /// Of two who play at the same position the worse one sits on the bench, and nobody wants an all-star there. A fifth would never play at all.
    /// </summary>
    public override bool HasPlaceFor(SportsPlayer player)
    {
        List<BasketballPlayer> rivals = ListPlayers.FindAll(other => other.IsPlayingAtPosition(player.GetPositionCode()));
        return rivals.Count < MostAtAPosition
            && rivals.TrueForAll(other => (other.GetPlayerRating() < player.GetPlayerRating() ? other : player).PlayerLevel < SportsPlayer.PlayerLevelAllStar);
    }

    /// <summary>
    /// A newcomer who is better than the starter at his position starts at once, a star at the position beside it, too: nobody looks for him at the end
    /// of the bench. Whoever makes room is the first to come in.
    /// </summary>
    public void LetNewcomerPlay(BasketballPlayer newcomer)
    {
        int rating = GetEffectiveRating(newcomer);
        int[] slots = rating > StarRating ? [newcomer.Position, GetPlaceBeside(newcomer)] : [newcomer.Position];
        foreach (int slot in slots.TakeWhile(_ => ListPlayers.IndexOf(newcomer) >= StartersCount))
        {
            BasketballPlayer starter = ListPlayers[slot];
            if (rating > GetEffectiveRating(starter))
            {
                ListPlayers.Remove(newcomer);
                ListPlayers[slot] = newcomer;
                ListPlayers.Insert(StartersCount, starter);
            }
        }
    }

    /// <summary>The skills of the best five of these players, as <see cref="GetStartersRatings"/> tells those of the lineup.</summary>
    public static int[] GetBestFiveRatings(IReadOnlyCollection<BasketballPlayer> players) => GetAverageRatings([.. Organize(players).Take(StartersCount)]);

    private static List<BasketballPlayer> Organize(IReadOnlyCollection<BasketballPlayer> players)
    {
        List<BasketballPlayer> bench = [.. players.OrderBy(player => player.Position).ThenByDescending(GetEffectiveRating)];
        List<BasketballPlayer> lineup = new(bench.Count);
        for (int position = 0; position < StartersCount; position++)
        {
            int index = FindFor(position, mayBeInjured: false);
            if (index < 0)
            {
                index = FindFor(position, mayBeInjured: true);
            }

            if (index >= 0)
            {
                lineup.Add(bench[index]);
                bench.RemoveAt(index);
            }
        }

        lineup.AddRange(bench);
        PutStarOnTheFloor(lineup, lineup.Count - bench.Count);
        return lineup;

        int FindFor(int position, bool mayBeInjured)
        {
            int own = bench.FindIndex(player => player.Position == position && (mayBeInjured || !player.IsInjured()));
            return own >= 0 ? own : bench.FindIndex(player => Math.Abs(player.Position - position) == 1 && (mayBeInjured || !player.IsInjured()));
        }
    }

    /// <summary>
    /// Who can take the player's place, the most fitting first. A starter makes room only for somebody from his own or the next position.
    /// </summary>
    public List<BasketballPlayer> ListReplacements(BasketballPlayer player)
    {
        int slot = ListPlayers.IndexOf(player);
        IEnumerable<BasketballPlayer> others = ListPlayers.Where(other => other.Id != player.Id);
        return slot is >= 0 and < StartersCount
            ? [.. others.Where(other => Math.Abs(other.Position - slot) <= 1).OrderBy(other => Math.Abs(other.Position - slot))]
            : [.. others.OrderBy(other => other.Position)];
    }

    /// <summary>The starters' average in each skill, in the order of <see cref="BasketballRatingHelper.ListRatings"/>.</summary>
    public int[] GetStartersRatings() => GetAverageRatings(GetStarters());

    private static int[] GetAverageRatings(List<BasketballPlayer> players)
    {
        int[][] ratings = [.. players.Select(BasketballRatingHelper.ListRatings)];
        return [.. Enumerable.Range(0, BasketballRatingHelper.SkillsCount).Select(skill => ratings.Length == 0 ? 0 : ratings.Sum(player => player[skill]) / ratings.Length)];
    }

    /// <summary>Any play with the ball.</summary>
    public static int DrawOffense() => RandomExtension.NextInt(1, OffenseStrategiesCount);

    /// <summary>Any play without the ball.</summary>
    public static int DrawDefense() => RandomExtension.NextInt(1, DefenseStrategiesCount);

    /// <summary>A team with a star plays for him; the others try something.</summary>
    public void ChangeStrategy()
    {
        BasketballPlayer? best = GetBestPlayer();
        if (best is null || best.GetPlayerRating() < StarRating)
        {
            MainOffenseStrategy = DrawOffense();
        }
        else
        {
            MainOffenseStrategy = best.Position switch
            {
                <= BasketballPlayer.PositionShootingGuard => 6,
                BasketballPlayer.PositionSmallForward => 7,
                _ => 4,
            };
        }

        SecondaryOffenseStrategy = DrawOffense();
        MainDefenseStrategy = DrawDefense();
        SecondaryDefenseStrategy = DrawDefense();
    }

    public bool CanPayPositionChange(BasketballPlayer player) => player.GetChangePositionPrice() <= TrainingPoints;

    /// <summary>The player learns another position when the team can pay for it.</summary>
    public void ChangePlayerPosition(BasketballPlayer player, int newPositionIndex)
    {
        if (CanPayPositionChange(player) && newPositionIndex >= 0 && newPositionIndex != player.Position)
        {
            ClubPurse.Pay(this, player.GetChangePositionPrice(), "change_position", () => player.ChangePosition(newPositionIndex));
        }
    }

    private static int GetEffectiveRating(BasketballPlayer player) => player.GetPlayerRating() - (player.IsInjured() ? InjuryMalus : 0);

    /// <summary>One position lower, but a point guard has none below his own.</summary>
    private static int GetPlaceBeside(BasketballPlayer star) => Math.Abs(star.Position - 1);

    /// <summary>
    /// A healthy star whose position is taken plays one position lower if he is better than the starter there, and a point guard beside the other one.
    /// </summary>
    private static void PutStarOnTheFloor(List<BasketballPlayer> lineup, int startersCount)
    {
        int starIndex = lineup.FindIndex(startersCount, player => GetEffectiveRating(player) > StarRating);
        if (starIndex < 0)
        {
            return;
        }

        BasketballPlayer star = lineup[starIndex];
        int slot = GetPlaceBeside(star);
        if (slot < startersCount && lineup[slot].GetPlayerRating() < star.GetPlayerRating())
        {
            (lineup[slot], lineup[starIndex]) = (lineup[starIndex], lineup[slot]);
        }
    }
}
