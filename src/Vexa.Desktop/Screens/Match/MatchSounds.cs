namespace Vexa.Desktop.Screens.Match;

/// <summary>
/// What is heard of a match. Two shots a second would rattle: an everyday one is soft, and silent right after another. Those that the window
/// waits for, and those that a badge has decided, are heard in full.
/// </summary>
public sealed class MatchSounds
{
    private const string Buzzer = "buzzer.mp3";
    private const float QuarterVolume = 0.6f;
    private const float MissVolume = 0.5f;
    private const float LowestEveryday = 0.15f;
    private const float HighestEveryday = 0.35f;
    private const int EverydayPauseMs = 700;

    private long lastShot;

    /// <summary>The end of the match.</summary>
    public static void PlayEnd() => FxManager.Instance.PlaySound(Buzzer, false, 1);

    /// <param name="plays">What the coach has just seen, the latest last.</param>
    /// <param name="awaited">The shot for which the window has waited, if any.</param>
    public void Play(IEnumerable<MatchPlay> plays, MatchPlay? awaited)
    {
        MatchPlay? shot = null;
        foreach (MatchPlay play in plays)
        {
            if (play.Kind == MatchPlay.PlayKind.EndOfPeriod)
            {
                FxManager.Instance.PlaySound(Buzzer, false, QuarterVolume);
                return;
            }

            shot = play.Points > 0 || play.Kind == MatchPlay.PlayKind.Miss ? play : shot;
        }

        if (shot is not null)
        {
            PlayShot(shot, shot == awaited || shot.Skill is not null);
        }
    }

    private void PlayShot(MatchPlay shot, bool isSpecial)
    {
        long now = Environment.TickCount64;
        if (!isSpecial && now - lastShot < EverydayPauseMs)
        {
            return;
        }

        lastShot = now;
        bool isMade = shot.Points > 0;
        float strength = isSpecial ? 1 : LowestEveryday + Random.Shared.NextSingle() * (HighestEveryday - LowestEveryday);
        FxManager.Instance.PlaySound(isMade ? FxManager.BasketSounds : FxManager.MissSounds, true, isMade ? strength : strength * MissVolume);
    }
}
