namespace Vexa.Desktop.Widgets;

/// <summary>A challenge, how far it is, and what it pays.</summary>
public sealed record ChallengeRow(string Id, string Title, string Description, string Reward) : ListRow<ChallengeCell>
{
    /// <summary>Achieved: the reward waits to be collected.</summary>
    public bool IsWaiting { get; init; }

    /// <summary>Without one the challenge is either done or not.</summary>
    public string? Progress { get; init; }

    public double Ratio { get; init; }

    public bool HasProgress => Progress is not null;

    /// <summary>A word of advice behind a small button.</summary>
    public string? Advice { get; init; }

    public bool HasAdvice => !string.IsNullOrEmpty(Advice);

    public static ChallengeRow Of(Challenge challenge, bool isMyPlayerMode)
    {
        string reward = isMyPlayerMode ? "challenge_reward_formatter_franchise_points" : "challenge_reward_formatter_training";
        bool isWaiting = challenge.State == Challenge.ChallengeState.WAITING;
        return new ChallengeRow(challenge.Id, challenge.Title, challenge.Description, TranslationService.Instance.GetString(reward, challenge.RewardValue))
        {
            IsWaiting = isWaiting,
            Progress = isWaiting || challenge.IsStarter || challenge.ValueToAchieve <= 0
                ? null
                : $"{Figures.Short(challenge.Progress)}/{Figures.Short(challenge.ValueToAchieve)}",
            Ratio = CorgiProgressBar.GetRatio(challenge.Progress, 0, challenge.ValueToAchieve),
            Advice = challenge.Hint,
        };
    }
}
