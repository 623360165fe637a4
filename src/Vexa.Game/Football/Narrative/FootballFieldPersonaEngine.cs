/*
 * Turns the events of a game into sentences and keeps the latest of them for display. Each event
 * method picks a list of texts and hands it on with the values for its gaps; Draw chooses a
 * sentence, and Say fills it and drops the oldest one when there are too many. After sacks and
 * completed passes, Praise may add a sentence about a player in good form. The lines on display
 * and the sentences still unsaid are kept apart, so clearing the first leaves the second alone.
 */
using System.Globalization;

namespace Vexa.Game.Football;

/// <summary>The commentator of a game. He has a sentence for every play, and remembers his last five.</summary>
public sealed class FootballFieldPersonaEngine
{
    private const int MostMessages = 5;
    private const int ScoreWorthPraise = 70;
    private const int PraiseChance = 9;
    private const string PlayerToken = "PLAYER";
    private const string QuarterbackToken = "QUARTERBACK";
    private const string ReceiverToken = "RECEIVER";
    private const string DefenderToken = "DEFENDER";
    private const string OffenseToken = "OFFENSE";
    private const string DefenseToken = "DEFENSE";
    private const string YardsToken = "YARDS";
    private const string RushYardsToken = "RUSHYARDS";
    private const string TeamToken = "TEAM";

    private readonly List<string> listMessages = [];
    /// <summary>
    /// Keyed by the list object itself, not by its contents: a sentence is held back only as long
    /// as the texts come as the same list instance.
    /// </summary>
    private readonly Dictionary<List<string>, Queue<string>> unsaid = [];

    private static OnFieldData Data => GameAssets.Get<OnFieldData>();

    /// <summary>
    /// The separator stands only between sentences, so the last one gets no full stop here.
    /// </summary>
    public string GetMessageToDisplay() => string.Join(".\n", listMessages);

    public void Clear() => listMessages.Clear();

    /// <summary>
    /// The game calls this after the sides have swapped, so it names the team that now has the
    /// ball. OnTurnover and OnTouchdown come before the swap and name the team that had it.
    /// </summary>
    public void OnTurnChange(FootballTeam currentOffenseTeam) => Say(Data.ListTurnChangeMessages, (TeamToken, currentOffenseTeam.City));

    public void OnTurnover(FootballTeam currentOffenseTeam) => Say(Data.ListTurnoverMessages, (TeamToken, currentOffenseTeam.City));

    public void OnTouchdown(FootballTeam currentOffenseTeam) => Say(Data.ListTouchdownMessages, (TeamToken, currentOffenseTeam.City));

    public void OnPunt(int distanceToGoal) => Say(Data.ListPuntMessages, (YardsToken, distanceToGoal));

    public void OnFieldGoal(FootballPlayer kicker, bool success, int distanceToGoal)
    {
        // Attempt and outcome are drawn apart but said as one message, so a kick takes one of the
        // five places, not two.
        string outcome = Draw(success ? Data.ListFieldGoalSuccessMessages : Data.ListFieldGoalFailMessages);
        Say($"{Draw(Data.ListFieldGoalMessages)} {outcome}", (PlayerToken, kicker.Name), (YardsToken, distanceToGoal));
    }

    public void OnSack(FootballPlayer quarterback, List<FootballPlayer> listSackingPlayers)
    {
        Say(Data.ListSackMessages, (QuarterbackToken, quarterback.Name), ("SACKERS", string.Join(" and ", listSackingPlayers.Select(player => player.Name))));
        Praise(listSackingPlayers);
    }

    public void OnPassFailed(FootballPlayer quarterback) => Say(Data.ListPassFailedMessages, (QuarterbackToken, quarterback.Name));

    public void OnPassSuccessful(FootballPlayer quarterback, FootballPlayer receiver, int yardsForPass, Calls calls)
    {
        SayPlay(Data.ListPassSuccessfulMessages, quarterback, receiver, calls, (YardsToken, yardsForPass));
        Praise([quarterback, receiver]);
    }

    public void OnPassAndRush(FootballPlayer quarterback, FootballPlayer receiver, int yardsForPass, int yardsRush, Calls calls)
    {
        // RUSHYARDS must be filled before YARDS, which it contains. The other way round, a pass of
        // 12 yards would turn RUSHYARDS into RUSH12, and the yards of the run would be lost.
        SayPlay(Data.ListPassAndRushMessages, quarterback, receiver, calls, (RushYardsToken, yardsRush), (YardsToken, yardsForPass));
        Praise([quarterback, receiver]);
    }

    public void OnReceptionFailed(FootballPlayer quarterback, FootballPlayer receiver, Calls calls) =>
        SayPlay(Data.ListReceptionFailedMessages, quarterback, receiver, calls);

    /// <summary>
    /// A quarterback who keeps the ball has his own texts, as he would otherwise be named both as
    /// passer and as runner.
    /// </summary>
    public void OnRunningPlay(FootballPlayer quarterback, FootballPlayer rusher, int yardsRush, Calls calls) => SayPlay(
        rusher == quarterback ? Data.ListRunningQbPlaysMessages : Data.ListRunningPlaysMessages, quarterback, rusher, calls, (YardsToken, yardsRush));

    public void OnRushFailed(FootballPlayer quarterback, FootballPlayer rusher, int yardsRush, Calls calls) =>
        SayPlay(Data.ListRushFailedMessages, quarterback, rusher, calls, (YardsToken, yardsRush));

    public void OnInterception(FootballPlayer quarterback, FootballPlayer defender) =>
        Say(Data.ListInterceptionMessages, (QuarterbackToken, quarterback.Name), (DefenderToken, defender.Name));

    public void OnFumble(FootballPlayer quarterback, FootballPlayer defender) =>
        Say(Data.ListFumbleMessages, (QuarterbackToken, quarterback.Name), (DefenderToken, defender.Name));

    public void OnTrainingBonusEarned(FootballPlayer player, int bonus) => Say(Data.ListTrainingPointsMessages, (PlayerToken, player.Name), ("BONUS", bonus));

    public void OnPlayCountered() => Say(Data.ListCounteredPlayMessages);

    private void SayPlay(List<string> texts, FootballPlayer quarterback, FootballPlayer receiver, Calls calls, params ReadOnlySpan<(string, object)> yards) => Say(
        texts,
        [(QuarterbackToken, quarterback.Name), (ReceiverToken, receiver.Name), (OffenseToken, calls.Offense.Name), (DefenseToken, calls.Defense.Name), .. yards]);

    private void Say(List<string> texts, params ReadOnlySpan<(string Token, object Value)> gaps) => Say(Draw(texts), gaps);

    /// <summary>Of two gaps, one inside the other, the longer one comes first.</summary>
    private void Say(string text, params ReadOnlySpan<(string Token, object Value)> gaps)
    {
        foreach ((string token, object value) in gaps)
        {
            // Case matters, so only tokens in capitals are filled; numbers look the same whatever
            // the player's language.
            text = text.Replace(token, Convert.ToString(value, CultureInfo.InvariantCulture), StringComparison.Ordinal);
        }

        listMessages.Add(text);
        // One removal is enough, because each call adds exactly one message.
        if (listMessages.Count > MostMessages)
        {
            listMessages.RemoveAt(0);
        }
    }

    /// <summary>He has said everything else about such a play before he repeats himself.</summary>
    private string Draw(List<string> texts)
    {
        // True on the first use of a list and again once it is used up. With three texts, the
        // fourth draw shuffles anew, and may by chance repeat the third. A list without texts
        // makes Dequeue throw.
        if (!unsaid.TryGetValue(texts, out Queue<string>? rest) || rest.Count == 0)
        {
            // Shuffles a copy, so the list in the assets, which is also the key, keeps its order.
            List<string> shuffled = [.. texts];
            shuffled.Shuffle();
            unsaid[texts] = rest = new Queue<string>(shuffled);
        }

        return rest.Dequeue();
    }

    private void Praise(List<FootballPlayer> players)
    {
        // Stops at the first player who passes, so there is one sentence of praise at most, and
        // the quarterback has the first chance after a pass. A score of exactly 70 is not enough,
        // and the dice are rolled only for those above it.
        if (players.Find(player => player.LastGameScore > ScoreWorthPraise && RandomExtension.RollD100() <= PraiseChance) is { } star)
        {
            Say(Data.ListSuccessMessages, (PlayerToken, star.Name));
        }
    }
}
