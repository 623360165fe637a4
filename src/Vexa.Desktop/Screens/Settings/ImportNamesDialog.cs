using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Material.Icons;
using Vexa.Desktop.Screens.Workshops;

namespace Vexa.Desktop.Screens.Settings;

/// <summary>Gives the league's players and clubs the names, numbers and emblems of a file.</summary>
public sealed class ImportNamesDialog : GamePopup
{
    private const string ModsScreen = "More/Mods";

    private readonly CalvornComponent parentScreen;
    private readonly TextBox urlField = new() { Name = "UrlField" };

    public ImportNamesDialog(CalvornComponent parentScreen)
    {
        this.parentScreen = parentScreen;
        DialogWidth = 560;
        Title = GetString("settings_names_import");
        urlField.PlaceholderText = GetString("draft_import_address");
        AutomationProperties.SetName(urlField, urlField.PlaceholderText);
        Content = new StackPanel
        {
            Spacing = 10,
            Margin = new Thickness(0, 8, 0, 0),
            Children =
            {
                new TextBlock { Text = GetString("settings_names_import_text"), Classes = { "body", "second" }, Margin = new Thickness(0, 0, 0, 6) },
                CreateWay("draft_import_file", MaterialIconKind.FileImportOutline, () => OnFileClick().Watch()),
                CreateWay("settings_names_mods", MaterialIconKind.Bookshelf, OnPickFromOnlineModsClick),
                urlField,
            },
        };
        AddButton(GetString("cancel"));
        AddButton(GetString("draft_import_action"), OnValidateClick, isMain: true).Name = "ImportButton";
        IncomingFile.AcceptDrops(this, async path => await StartToImportData(await IncomingFile.Read(this, path, UserFile.ReadNames)));
    }

    /// <summary>The player has picked a set of names of the collection.</summary>
    public async Task OnOnlineModPicked(int modId) =>
        await StartToImportData(await IncomingFile.Read(parentScreen, UserContentService.Instance.FindFile(modId), UserFile.ReadNames));

    private ExplainedButton CreateWay(string key, MaterialIconKind icon, Action act) => new(GetString(key), GetString($"{key}_details"), icon, act)
    {
        Name = key,
        [!BackgroundProperty] = new DynamicResourceExtension("s3"),
    };

    private void OnPickFromOnlineModsClick()
    {
        Hide();
        ScreenManager.Instance.LoadScreen(ModsScreen, true, new ModPickerArgs(ModPickerArgs.ModType.Name));
    }

    private async Task OnFileClick() => await StartToImportData(await IncomingFile.Choose(this, UserFile.ReadNames));

    private async void OnValidateClick()
    {
        if (SharedFiles.FindAddress(urlField.Text) is not { } address)
        {
            ToastWithTranslation("settings_names_import_error_url");
            return;
        }

        ImportData? data = null;
        await BusyOverlay.Instance.Run(GetString("settings_names_importing"), async _ => data = await SharedFiles.Instance.Get<ImportData>(address));
        if (data is { Version: > 0 })
        {
            await StartToImportData(data);
        }
        else
        {
            ToastWithTranslation("mp_saga_network_error");
        }
    }

    private async Task StartToImportData(ImportData? data)
    {
        if (data is null)
        {
            return;
        }

        Logger.Log($"We've loaded {data.Names?.Count ?? 0} names");
        SendEvent("EVENT_IMPORT_NAMES_SUCCESS");
        CareerStepResult outcome = CareerStepResult.Done;
        await BusyOverlay.Instance.Run(GetString("settings_names_importing"), async _ => outcome = await CareerStep.Run(() =>
        {
            RosterImport.Apply(data);
            return Task.CompletedTask;
        }));
        Hide();
        ToastWithTranslation(outcome.IsDone ? "settings_names_import_success" : "error_unexpected");
        if (outcome.IsDone && RosterImport.ListLogos(data) is { Count: > 0 } logos)
        {
            await ImportTeamsData(logos);
        }
    }

    /// <summary>An emblem that can't be had leaves its club as it was, and the others theirs.</summary>
    private async Task ImportTeamsData(List<ImportData.ImportTeam> teams)
    {
        string?[] logos = [];
        await BusyOverlay.Instance.Run(
            GetString("settings_names_importing_logos"),
            async _ => logos = await Task.WhenAll(teams.Select(team => CustomPictures.TryToDownloadCustomLogo(team.CustomLogo!))));
        BasketballSeason? season = BasketballDataContainer.Instance.GetSeason();
        foreach ((ImportData.ImportTeam data, string? logo) in teams.Zip(logos))
        {
            if (logo is not null && season?.ListTeams.Find(team => team.city == data.City) is { } club)
            {
                club.CustomLogoUrl = logo;
            }
        }

        BasketballDataContainer.Instance.SaveSeason(false);
        int missing = logos.Count(logo => logo is null);
        Toast(missing == 0 ? GetString("settings_names_importing_logos_success") : GetString("settings_names_importing_logos_missing", missing));
    }
}
