/*
 * Lets four careers run for a year each and counts which plays, comments and questions a coach
 * meets. On each day the Spectator first plays the open match to its end himself, and only then
 * passes the day on to the base class. The commentator lasts for the whole career, while match and
 * moments are new each day.
 */
namespace Vexa.Sim.Variety;

/// <summary>A coach's matches as he sees them: what happens, what the commentator says about it, and what he is asked.</summary>
internal static class CommentaryVariety
{
    private const int Careers = 4;

    /// <summary>
    /// Each seed gets a career and a Spectator of its own, but all of them count into the same
    /// book.
    /// </summary>
    public static Task Ask(VarietyBook book) => SideBySide.Live(Careers, async seed =>
    {
        SimulatedCareer career = await SimulatedCareer.Found(seed, null);
        career.Coach = new Spectator(book);
        await career.PlayYear();
    });

    /// <summary>Watches a match of the day before the coach plays his own: nothing counts until a match is booked.</summary>
    private sealed class Spectator(VarietyBook book) : Witness(new TourCoach(spendsPoints: true))
    {
        private readonly OnCourtPersonaEngine commentator = new();

        private static PersonaCourtSamples Words => GameAssets.Get<PersonaCourtSamples>();

        public override async Task BeginDay(BasketballSeason season)
        {
            // When there is no match to open, nothing is expected or counted, and the day goes
            // straight on.
            if (TodaysMatch.Open(season) is { } match)
            {
                // He only watches.
                book.Expect("Plays of a match", Enum.GetValues<MatchPlay.PlayKind>().Except([MatchPlay.PlayKind.Timeout, MatchPlay.PlayKind.Substitution]));

                // A foul ends the play: nobody scores and goes to the line, too.
                book.Expect("Plays that are commented on", Enum.GetValues<PersonaCourtSample.Trigger>().Except([PersonaCourtSample.Trigger.AND_ONE]));
                book.Expect("What the commentator says", Words.ListSamples.Where(sample => sample.SampleTrigger != PersonaCourtSample.Trigger.AND_ONE).Select(sample => sample.Text));
                book.Expect("What the coach is asked", Words.ListTimeShiftSituations.Select(situation => situation.Description));
                match.ChallengesEngine = null;
                Watch(match, TimeShiftMoments.ForCareer(season));
                // Comes after Watch, because the list is complete only when the match is finished.
                match.ListPlays!.ForEach(play => book.Count("Plays of a match", play.Kind));
            }

            await base.BeginDay(season);
        }

        private void Watch(BasketballGame match, TimeShiftMoments moments)
        {
            while (!match.IsFinished)
            {
                match.PlayNextAction(commentator);
                if (commentator.GetTextToDisplay() is { } text)
                {
                    Listen(text);
                    commentator.OnTextDisplayed();
                }

                // The commentator is asked for a situation only when the moment is due. If he has
                // none, OnAsked isn't called and the match simply goes on.
                if (moments.Next(match, match.CoachTeamId!) == TimeShiftMoments.Moment.Situation && commentator.GetGameSituation(match, isInMyPlayerMode: false) is { } situation)
                {
                    moments.OnAsked();
                    book.Count("What the coach is asked", situation.Description);
                    match.OnTimeshiftDecisionTaken(situation.ListChoices.Sample()!, commentator);
                }
            }
        }

        private void Listen(string text)
        {
            // The displayed text needn't equal its sample word for word, so only the sample's core
            // is searched for in it. The first sample that fits is counted, and a text that fits
            // none is passed over.
            if (Words.ListSamples.Find(sample => text.Contains(Wording.FindCore(sample.Text), StringComparison.Ordinal)) is { } comment)
            {
                book.Count("What the commentator says", comment.Text);
                book.Count("Plays that are commented on", comment.SampleTrigger);
            }
        }
    }
}
