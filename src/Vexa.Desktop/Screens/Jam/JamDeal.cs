/*
 * Asks the coach all that an activity needs and returns a Deed, which holds the act and the words
 * for its success without having run either. Close picks the questions by activity; each is a
 * popup that can be broken off, and one null or no ends the deal with null. The caller runs Act
 * first and Describe after it, since some descriptions read what the act has changed.
 */
using System.Globalization;

namespace Vexa.Desktop.Screens.Jam;

/// <summary>What has to be settled before an activity: who it is done to, and whether the coach really wants it.</summary>
internal sealed class JamDeal(IStringProvider texts, JamOffer offer, JamBackRoom room, BasketballSeason season, BasketballTeam team)
{
    /// <summary>Answers what is to be done then; nothing when the coach has changed his mind, or when it can't be done to that player.</summary>
    public async Task<Deed?> Close()
    {
        // In each case the questions are joined by &&, so a later popup opens only when the one
        // before it was answered.
        switch (offer.Activity)
        {
            case JamActivity.RookieContract:
                return await PickOwn() is { } signed ? Do(() => room.ForceRookieContract(signed), signed.Name) : null;
            case JamActivity.Injury:
                // Club first, then one of its players; the two choices stand in for a
                // confirmation. The days of injury are read inside the function, because they are
                // known only once the act has run.
                return await new TeamPickerPopup().Show(ListClubs()) is BasketballTeam victims
                    && await Pick(Text("title"), victims, victims.ListPlayers) is { } hurt
                    ? new Deed(() => room.Injure(victims, hurt), () => Text("success", hurt.Name, Figures.Days(hurt.InjuryDays)))
                    : null;
            case JamActivity.StolenPayroll:
                // The club is picked after the coach has agreed, and he is not asked about it.
                // When none is found the answer is null, as after a no.
                return await Confirm() && room.PickRichTeam() is { } rich ? Do(() => room.StealPayroll(rich), rich.City) : null;
            case JamActivity.EnergyDrink:
                return await Confirm() ? Do(room.ServeEnergyDrink) : null;
            case JamActivity.Merge:
                return await Merge();
            case JamActivity.Retirement:
                return await PickOwn() is { } retired && await Confirm(retired) ? Do(() => room.Retire(retired), retired.Name) : null;
            case JamActivity.TimeTravel:
                // DescribeArrival is handed over uncalled, so that it tells the day and record
                // after the journey.
                return await Confirm() ? new Deed(room.TravelThroughTime, DescribeArrival) : null;
            case JamActivity.MakeAllStar:
                return await PickOwn() is { } star && await Confirm(star) ? Do(() => room.MakeAllStar(star), star.Name) : null;
            case JamActivity.Healing:
                return await PickOwn() is { } healed && await Confirm(healed) ? Do(() => room.Heal(healed), healed.Name) : null;
            default:
                throw new InvalidOperationException($"Nobody knows how to do {offer.Activity}.");
        }
    }

    private async Task<Deed?> Merge()
    {
        // The first player is left out of the second list, so nobody can be merged with himself.
        // The warning already names the player who would come out of it.
        if (await Pick(Text("choice_1"), team, team.ListPlayers) is not { } first
            || await Pick(Text("choice_2"), team, team.ListPlayers.Where(player => player != first)) is not { } second
            || !await Confirm(Text("warning", first.Name, second.Name, PlayerMerger.GetName(first, second))))
        {
            return null;
        }

        // Made only after the confirmation, and before the deed runs: the same player goes into
        // the act and gives the name for its success.
        BasketballPlayer merged = PlayerMerger.Merge(season, first, second);
        return Do(() => room.Merge(first, second, merged), merged.Name);
    }

    /// <summary>By the alphabet, but the own club last: nobody drops a banana peel at home by pressing Enter too soon.</summary>
    private List<SportsTeam> ListClubs() => [.. TeamOrder.City.Sort(season.ListTeams).OrderBy(club => club == team)];

    /// <summary>
    /// For the own team, and only from those the room lists for this activity.
    /// </summary>
    private Task<BasketballPlayer?> PickOwn() => Pick(Text("title"), team, room.ListCandidates(offer.Activity));

    private async Task<BasketballPlayer?> Pick(string title, BasketballTeam from, IEnumerable<BasketballPlayer> players)
    {
        BasketballPlayer? player = await new PlayerPickerPopup().Show(title, from, players, Describe);
        // A refused player ends the deal like a broken-off choice, but a toast says why. The
        // picker does not open again.
        if (player is not null && JamBackRoom.GetRefusal(offer.Activity, player) is { } refusal)
        {
            ToastService.Instance.Toast(texts.GetString(refusal, player.Name));
            return null;
        }

        return player;
    }

    /// <summary>
    /// An injury goes before the contract in the picker's line, whatever the activity.
    /// </summary>
    private string Describe(BasketballPlayer player) => player.IsInjured()
        ? texts.GetString("status_injured", Figures.Days(player.InjuryDays))
        : LineupRow.DescribeContract(player);

    private Task<bool> Confirm() => Confirm(Text("hint"));

    private Task<bool> Confirm(BasketballPlayer player) => Confirm($"{player.Name}. {Text("hint")}");

    /// <summary>
    /// The title names the price of the activity, so each confirmation shows what it costs.
    /// </summary>
    private Task<bool> Confirm(string text) => new ConfirmPopup(
        texts.GetString("jam_confirm_title", Figures.Grouped(JamBackRoom.Prices[offer.Activity])),
        text,
        texts.GetString("jam_confirm_keep"),
        texts.GetString("jam_confirm_act")).Show();

    private string DescribeArrival()
    {
        // Looked up at the time of the call, not when the deal is closed. Days count from 0, so a
        // current day of 11 is told as 12.
        SportsTeamStats? stats = season.GetTeamStatsById(team.Id);
        return Text("success", season.CurrentDay + 1, $"{stats?.Wins}-{stats?.Loses}");
    }

    /// <summary>
    /// For words that are settled beforehand: the name is taken now, not after the act. Without
    /// one, as for the energy drink, its place in the text stays empty.
    /// </summary>
    private Deed Do(Func<Task<CareerStepResult>> act, string? name = null) => new(act, () => Text("success", name));

    /// <summary>
    /// Keys are made of the offer's own key and an ending, such as "title", "hint" or "success", so
    /// a new activity needs those its case asks for.
    /// </summary>
    private string Text(string ending, params object?[] arguments) =>
        string.Format(CultureInfo.CurrentCulture, texts.GetString($"{offer.Key}_{ending}"), arguments);

    /// <param name="Describe">What is told when it has worked.</param>
    public sealed record Deed(Func<Task<CareerStepResult>> Act, Func<string> Describe);
}
