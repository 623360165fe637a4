namespace Vexa.Game.Basketball;

/// <summary>The clock with its periods, and who is on the floor.</summary>
public sealed partial class BasketballGame
{
    private const int SecondsOfHalfAQuarter = QuarterDuration / 2;
    private const int ScoringLimit = 100;
    private const int PlayersOnFloor = 5;
    private const int EnergyOfARestedSubstitute = 40;

    private const int SecondsOfCrunchTime = 120;
    private const int CloseLead = 6;

    /// <summary>The end of a match that both sides can still win.</summary>
    public bool IsCrunchTime =>
        !IsBlacktopGame && !IsFinished && CurrentQuarter >= LastQuarter && SecondsLeft <= SecondsOfCrunchTime && WinnerScore - LoserScore <= CloseLead;

    /// <summary>When those who finish the game are on the floor.</summary>
    private bool IsClosingStretch => CurrentQuarter >= LastQuarter && secondsPlayed >= SecondsOfHalfAQuarter;

    /// <summary>In percent of the period.</summary>
    public int QuarterProgress => secondsPlayed.TruncateToInt() * 100 / QuarterDuration;

    /// <summary>Runs the clock, which costs energy and ends periods. Answers false when it has ended the match.</summary>
    public bool AddSecondsPlayed(double seconds)
    {
        bool wasInFirstHalf = secondsPlayed < SecondsOfHalfAQuarter;
        secondsPlayed += seconds;
        secondsSinceLastManualTimeout += seconds;
        UseEnergy(HomePlayersOnFloor);
        UseEnergy(VisitorPlayersOnFloor);
        RegenEnergyForBench(HomeTeam, HomePlayersOnFloor);
        RegenEnergyForBench(VisitorTeam, VisitorPlayersOnFloor);
        if (wasInFirstHalf && IsClosingStretch)
        {
            ReplaceTiredPlayers();
        }

        bool isOver = IsBlacktopGame
            ? HasTeamReached(BlacktopPoints)
            : secondsPlayed >= QuarterDuration && EndPeriod();
        if (!isOver && GameConfig.IsScoringLimitedTo100 && HasTeamReached(ScoringLimit))
        {
            RecordUnfinishedPeriod();
            isOver = true;
        }

        if (isOver)
        {
            ClosingGame();
        }

        return !isOver;
    }

    public void RegenEnergyForBench(BasketballTeam team, List<BasketballPlayer> listPlayersOnFloor)
    {
        // Everyone rests, and then the players on the floor get their energy back: cheaper than looking for each of the roster there.
        Span<int> energyOnFloor = stackalloc int[listPlayersOnFloor.Count];
        for (int slot = 0; slot < energyOnFloor.Length; slot++)
        {
            energyOnFloor[slot] = listPlayersOnFloor[slot].GameEnergy;
        }

        foreach (BasketballPlayer player in team.ListPlayers)
        {
            player.RegenGameEnergy(1);
        }

        for (int slot = 0; slot < energyOnFloor.Length; slot++)
        {
            listPlayersOnFloor[slot].GameEnergy = energyOnFloor[slot];
        }
    }

    /// <summary>Substitutes both teams; the coach's lineup holds for a while after his time-out.</summary>
    public void ReplaceTiredPlayers()
    {
        if (IsBlacktopGame || GameConfig.NoBenchMode)
        {
            return;
        }

        bool isCoachTeamKept = !IsMpgame && secondsSinceLastManualTimeout < MinTimeForTimeoutPlayers;
        if (!isCoachTeamKept || !IsCoachTeam(HomeTeam))
        {
            HomePlayersOnFloor = ReplaceTiredPlayers(HomeTeam);
        }

        if (!isCoachTeamKept || !IsCoachTeam(VisitorTeam))
        {
            VisitorPlayersOnFloor = ReplaceTiredPlayers(VisitorTeam);
        }
    }

    /// <summary>The team's players on the floor after its tired ones have been replaced.</summary>
    public List<BasketballPlayer> ReplaceTiredPlayers(BasketballTeam team)
    {
        List<BasketballPlayer> onFloor = GetPlayersOnFloor(team);
        if (HasManualSubsEnabled && !IsMpgame && IsCoachTeam(team))
        {
            hasCoachSubstituted = true;
            return onFloor;
        }

        BasketballTeam.RotationStrategy rotation = team.GetRotationStrategyForQuarter(CurrentQuarter);
        bool keepsStarters = rotation is BasketballTeam.RotationStrategy.KeepStarters or BasketballTeam.RotationStrategy.ForceKeepStarters;
        if (keepsStarters && IsClosingStretch)
        {
            return GetClosers(team, onFloor);
        }

        List<BasketballPlayer> bench = team.ListPlayers.FindAll(player => GetSlot(onFloor, player) < 0);
        List<BasketballPlayer> replaced = new(PlayersOnFloor);
        for (int slot = 0; slot < onFloor.Count; slot++)
        {
            BasketballPlayer player = onFloor[slot];
            if (player.GameEnergy >= GetTiredness(team, player, rotation))
            {
                replaced.Add(player);
            }
            else if (TakeFreshest(bench, slot) is { } replacement)
            {
                replaced.Add(replacement);
            }
        }

        return replaced.Count == PlayersOnFloor ? replaced : team.GetStarters();
    }

    /// <summary>The replacement takes the player's slot. Someone who is on the floor already changes places with him.</summary>
    public void SwapPlayers(BasketballTeam team, BasketballPlayer player, BasketballPlayer replacement)
    {
        List<BasketballPlayer> onFloor = GetPlayersOnFloor(team);
        int slot = GetSlot(onFloor, player);
        int otherSlot = GetSlot(onFloor, replacement);
        if (slot < 0)
        {
            return;
        }

        TellPlay(MatchPlay.PlayKind.Substitution, team.Id == HomeTeam.Id, replacement, player);
        onFloor[slot] = replacement;
        if (otherSlot >= 0)
        {
            onFloor[otherSlot] = player;
        }
    }

    /// <summary>The starters, but for an injured one who has been taken off: whoever is healthy and on the floor stays for him.</summary>
    private static List<BasketballPlayer> GetClosers(BasketballTeam team, List<BasketballPlayer> onFloor)
    {
        List<BasketballPlayer> five = team.GetStarters();
        for (int slot = 0; slot < five.Count; slot++)
        {
            if (five[slot].IsInjured() && GetSlot(onFloor, five[slot]) < 0
                && onFloor.Find(player => !player.IsInjured() && GetSlot(five, player) < 0) is { } substitute)
            {
                five[slot] = substitute;
            }
        }

        return five;
    }

    private static void UseEnergy(List<BasketballPlayer> players)
    {
        foreach (BasketballPlayer player in players)
        {
            player.UseGameEnergy(1);
        }
    }

    /// <summary>The place of this very object; -1 when it isn't there.</summary>
    private static int GetSlot(List<BasketballPlayer> players, BasketballPlayer player)
    {
        for (int slot = 0; slot < players.Count; slot++)
        {
            if (ReferenceEquals(players[slot], player))
            {
                return slot;
            }
        }

        return -1;
    }

    /// <summary>Below this energy the player has to leave the floor.</summary>
    private static int GetTiredness(BasketballTeam team, BasketballPlayer player, BasketballTeam.RotationStrategy rotation)
    {
        bool isStarter = GetSlot(team.ListPlayers, player) < PlayersOnFloor;
        return rotation switch
        {
            BasketballTeam.RotationStrategy.KeepStarters when isStarter => 1,
            BasketballTeam.RotationStrategy.ForceKeepStarters when isStarter => 10,
            BasketballTeam.RotationStrategy.MakeRookiesPlay when player.PlayerLevel == SportsPlayer.PlayerLevelRookie => 10,
            BasketballTeam.RotationStrategy.MakeBenchPlay => 40,
            _ => 20,
        };
    }

    /// <summary>
    /// Takes the freshest player of a position off the bench, or else of the nearest one. The better one goes first among equals, and the injured
    /// only when nobody else is left.
    /// </summary>
    private static BasketballPlayer? TakeFreshest(List<BasketballPlayer> bench, int position)
    {
        BasketballPlayer? freshest = null;
        foreach (BasketballPlayer player in bench)
        {
            if (freshest is null || IsPreferred(player, freshest, position))
            {
                freshest = player;
            }
        }

        if (freshest is not null)
        {
            bench.Remove(freshest);
        }

        return freshest;
    }

    private static bool IsPreferred(BasketballPlayer player, BasketballPlayer other, int position)
    {
        if (player.IsInjured() != other.IsInjured())
        {
            return other.IsInjured();
        }

        int distance = Math.Abs(player.Position - position);
        int otherDistance = Math.Abs(other.Position - position);
        if (distance != otherDistance)
        {
            return distance < otherDistance;
        }

        int energy = GetEnergyOnBench(player);
        int otherEnergy = GetEnergyOnBench(other);
        return energy == otherEnergy ? player.GetPlayerRating() > other.GetPlayerRating() : energy > otherEnergy;
    }

    /// <summary>A rested rookie counts like any other substitute who is: by the little that he has, he would sit there for years.</summary>
    private static int GetEnergyOnBench(BasketballPlayer player) =>
        player.GetFreshness() == 100 ? Math.Max(EnergyOfARestedSubstitute, player.GameEnergy) : player.GameEnergy;

    public List<BasketballPlayer> GetPlayersOnFloor(BasketballTeam team) =>
        team.Id == HomeTeam.Id ? HomePlayersOnFloor : VisitorPlayersOnFloor;

    private bool HasTeamReached(int points) => HomeTeamScore >= points || VisitorTeamScore >= points;

    /// <summary>Answers whether the match is decided. The side with the ball keeps it into the next period.</summary>
    private bool EndPeriod()
    {
        currentBallOwnerIndex = 0;
        TellPlay(MatchPlay.PlayKind.EndOfPeriod, IsHomeOffense);
        CurrentQuarter++;
        RecordPeriod();
        if (CurrentQuarter > LastQuarter)
        {
            // A race to a score ends there and nowhere else.
            if (HomeTeamScore != VisitorTeamScore && !GameConfig.IsScoringLimitedTo100)
            {
                return true;
            }

            CurrentQuarter = LastQuarter + 1;
        }
        else
        {
            if (CurrentQuarter == 3)
            {
                HomePlayersOnFloor.ForEach(player => player.ResetHalfGameEnergy());
                VisitorPlayersOnFloor.ForEach(player => player.ResetHalfGameEnergy());
                ApplyEnergySkills();
            }

            ReplaceTiredPlayers();
        }

        secondsPlayed = 0;
        return false;
    }

    private void RecordPeriod()
    {
        ListQuarterHomeScores.Add(HomeTeamScore - ListQuarterHomeScores.Sum());
        ListQuarterVisitorScores.Add(VisitorTeamScore - ListQuarterVisitorScores.Sum());
    }

    /// <summary>A match that ends at a score ends within a period, whose points belong to the result too.</summary>
    private void RecordUnfinishedPeriod()
    {
        if (!IsBlacktopGame && ListQuarterHomeScores.Sum() + ListQuarterVisitorScores.Sum() < HomeTeamScore + VisitorTeamScore)
        {
            RecordPeriod();
        }
    }
}
