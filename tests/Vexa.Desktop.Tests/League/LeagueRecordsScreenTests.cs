/*
 * Checks how the records screen and the history treat a record holder who has changed since the
 * history was written. SampleLeague.WriteHistory has to run first, since the records are listed
 * from that history. One test takes a holder off his team and reads the buttons of three shelves;
 * the other renames a holder and reads the lines made for him.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using HistoryRow = Vexa.Desktop.Screens.League.HistoryRow;

namespace Vexa.Desktop.Tests.League;

public sealed class LeagueRecordsScreenTests
{
    [AvaloniaFact]
    public async Task A_holder_who_has_left_basketball_keeps_his_record_but_has_no_card_to_open()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleLeague.WriteHistory();
        BasketballSeason season = BasketballDataContainer.Instance.GetSeason()!;
        string gone = LeagueRecords.List(DataContainer.Instance.GetSeasonHistory<BasketHistory>()).First(record => record.Span == LeagueRecords.Span.Career).PlayerId;
        season.GetPlayerTeamById(gone)!.ListPlayers.RemoveAll(player => player.Id == gone);

        ScreenManager.Instance.LoadScreen<LeagueRecordsScreen>(true);
        run.Settle();

        foreach (string shelf in new[] { "CareerRecords", "SeasonRecords", "GameRecords" })
        {
            Button[] discs = [.. ScreenManager.Instance.CurrentScreen!.FindControl<ItemsControl>(shelf)!.GetVisualDescendants().OfType<Button>()];
            // Assert.All passes on an empty list, so a shelf without discs would otherwise count
            // as a success.
            Assert.NotEmpty(discs);
            // For a disc of the missing player the comparison gives false, so it must be disabled;
            // for another holder it gives true.
            Assert.All(discs, disc => Assert.Equal(((HeldRecord)disc.DataContext!).PlayerId != gone, disc.IsEnabled));
        }

        await run.Click(ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<Button>().First(button => button is { DataContext: HeldRecord, IsEnabled: true }));
        Assert.IsType<PlayerDetailsScreen>(ScreenManager.Instance.CurrentScreen);
    }

    [AvaloniaFact]
    public async Task Who_is_given_another_name_bears_it_in_the_history_too()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleLeague.WriteHistory();
        BasketballSeason season = BasketballDataContainer.Instance.GetSeason()!;
        List<BasketHistory> years = DataContainer.Instance.GetSeasonHistory<BasketHistory>();
        // The record and the years are read before the renaming and used again after it: the new
        // name has to show without listing them anew.
        LeagueRecords.Record record = LeagueRecords.List(years).First(record => record.Key == "records_most_ppg");

        PlayerNaming.GiveName(season.GetPlayerById(record.PlayerId)!, "Lindqvist-Okoro");

        Assert.StartsWith("Lindqvist-Okoro", HeldRecord.Of(record, season, hasCard: true).Line);
        Assert.Contains(HistoryRow.Of(years.Find(year => year.Year == record.Year)!, season).Leaders, leader => leader.Name.Contains("Lindqvist-Okoro", StringComparison.Ordinal));
    }
}
