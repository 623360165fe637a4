/*
 * Chooses what the partner's coach says about a proposal. The proposal is written out as a string
 * and compared with the last one, so asking again about the same state repeats the line and uses
 * up no turn. A changed one draws the next line from the texts for its mood.
 */
using Step = Vexa.Game.League.TradeAnswer.Step;

namespace Vexa.Desktop.Screens.Trades;

/// <summary>The other club's coach on the phone. He says something new to each proposal, and begins differently every day.</summary>
internal sealed class PartnerVoice
{
    private readonly Dictionary<Step, int> turns = [];
    private string? answered;
    private string line = "";

    public string Answer(TradeTalks talks, TradeAnswer answer)
    {
        // The slash separates what each side gives, so the same player on the other side makes a
        // different proposal.
        string proposal = string.Join(' ', [talks.Partner.Team.Id, $"{answer.Mood}", .. Describe(talks.Own), "/", .. Describe(talks.Partner)]);
        if (proposal != answered)
        {
            answered = proposal;
            line = Draw(talks, answer.Mood);
        }

        return line;
    }

    private string Draw(TradeTalks talks, Step mood)
    {
        string[] lines = TranslationService.Instance.GetStringsArray(GetKey(mood));
        int turn = turns.GetValueOrDefault(mood);
        turns[mood] = turn + 1;
        // Club, day and mood set the starting line, and the turns taken in that mood move on from
        // it. With 5 lines and a start of 3, the draws are 3, 4, 0.
        int first = KeyedChoice.Pick($"{talks.Partner.Team.Id}/{talks.Season.CurrentDay}", $"{mood}", lines.Length);
        return lines[(first + turn) % lines.Length].Replace("CITY", talks.Partner.Team.CityOrName(), StringComparison.Ordinal);
    }

    private static IEnumerable<string> Describe(TradeSide side) => side.Players.Select(player => player.Id).Concat(side.Picks.Select(round => $"{round}"));

    private static string GetKey(Step mood) => mood switch
    {
        Step.Agreed => "trade_feedback_okay",
        Step.Close => "trade_feedback_ko_small",
        Step.Lukewarm => "trade_feedback_ko_medium",
        Step.Cold => "trade_feedback_ko_high",
        Step.Refused => "trade_feedback_ko_extreme",
        _ => "trade_feedback_open",
    };
}
