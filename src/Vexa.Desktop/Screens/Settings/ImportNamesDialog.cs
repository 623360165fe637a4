/*
 * Reads a set of names from a file or an address and applies it to the league. ImportDialog
 * supplies the frame: Download fetches the data, Apply hands it to RosterImport, and OnImported
 * then fetches the clubs' logos. The logos come last and only if the names went in, so a failed
 * download can't undo them.
 */
namespace Vexa.Desktop.Screens.Settings;

/// <summary>Gives the league's players and clubs the names, numbers and emblems that somebody has written down.</summary>
public sealed class ImportNamesDialog : ImportDialog<ImportData>
{
    public ImportNamesDialog()
        : base("settings_names_import", "settings_names_import_text", "settings_names_importing", UserFile.ReadNames) =>
        AddWayToMods("settings_names_mods", ModPickerArgs.ModType.Name);

    /// <summary>
    /// Data whose Version is 0 or less counts as no data and becomes null.
    /// </summary>
    protected override async Task<ImportData?> Download(Uri address) => await SharedFiles.Instance.Get<ImportData>(address) is { Version: > 0 } data ? data : null;

    protected override Task<CareerStepResult> Apply(ImportData content)
    {
        Logger.Log($"We've loaded {content.Names?.Count ?? 0} names");
        SendEvent("EVENT_IMPORT_NAMES_SUCCESS");
        return CareerStep.Run(() =>
        {
            RosterImport.Apply(content);
            return Task.CompletedTask;
        });
    }

    protected override async Task OnImported(ImportData content, bool isDone)
    {
        if (isDone && RosterImport.ListLogos(content) is { Count: > 0 } logos)
        {
            await ImportTeamsData(logos);
        }
    }

    /// <summary>An emblem that can't be had leaves its club as it was, and the others theirs.</summary>
    private async Task ImportTeamsData(List<ImportData.ImportTeam> teams)
    {
        string?[] logos = [];
        // WhenAll returns results in the order of its tasks, whichever ends first, so the Zip
        // below pairs each club with its own logo.
        await BusyOverlay.Instance.Run(
            GetString("settings_names_importing_logos"),
            async _ => logos = await Task.WhenAll(teams.Select(team => CustomPictures.TryToDownloadCustomLogo(team.CustomLogo!))));
        BasketballSeason? season = BasketballDataContainer.Instance.GetSeason();
        foreach ((ImportData.ImportTeam data, string? logo) in teams.Zip(logos))
        {
            // Clubs are matched by city, exactly as written; an entry without a match is passed
            // over.
            if (logo is not null && season?.ListTeams.Find(team => team.City == data.City) is { } club)
            {
                club.CustomLogoUrl = logo;
            }
        }

        BasketballDataContainer.Instance.SaveSeason(false);
        // Counts failed downloads: two nulls among five logos give 2.
        int missing = logos.Count(logo => logo is null);
        Toast(missing == 0 ? GetString("settings_names_importing_logos_success") : GetString("settings_names_importing_logos_missing", missing));
    }
}
