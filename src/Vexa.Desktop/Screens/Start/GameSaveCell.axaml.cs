/*
 * Fills one entry of the list of saved careers from its metadata and hands clicks back to that
 * list. SetGameSave has to come first, since it stores the list and the metadata that both click
 * handlers need; until then a click does nothing. It sets the pictures and labels anew on each
 * call, with helpers that turn mode, difficulty and date into translated texts or picture names.
 */
using System.Globalization;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Start;

/// <summary>A career as a locker: the jersey's number is its season, and the thing on the floor tells its mode.</summary>
public sealed partial class GameSaveCell : GameControl
{
    private LoadGamesScreen? list;
    private GameSaveMetadata? save;

    public GameSaveCell() => InitializeComponent();

    /// <param name="screen">The list that it stands in.</param>
    /// <param name="metadata">The career.</param>
    /// <param name="scenarioMetadatas">For the name of its scenario.</param>
    /// <param name="isNext">The one to go on with is lit.</param>
    public void SetGameSave(LoadGamesScreen screen, GameSaveMetadata metadata, ScenarioMetadatas scenarioMetadatas, bool isNext = false)
    {
        (list, save) = (screen, metadata);
        Look.SetTeamColor(this, SaveLook.GetColor(metadata));
        Logo.Source = SaveLook.GetLogo(metadata);
        Locker.Source = new ScenePicture(isNext ? "career.lit" : "career.locker", SaveLook.GetColor(metadata), Tones.Paper);
        Jersey.Source = SaveLook.GetJersey(metadata);
        Thing.Source = new ScenePicture(GetThing(metadata.Mode), SaveLook.GetColor(metadata), Tones.Paper);
        Continue.IsVisible = isNext;
        // A career without a team name reads as unfinished, and its details and mode are hidden.
        TeamNameLabel.Text = metadata.TeamName ?? GetString("load_game_unfinished");
        DetailsLabel.IsVisible = metadata.TeamName is not null;
        // With a count of 0 the season is left out and the day stands alone.
        DetailsLabel.Text = (metadata.SeasonsCount > 0 ? GetString("load_game_season_formatter", metadata.SeasonsCount) : "") + SaveLook.DescribeDay(metadata);
        ModeLabel.Text = metadata.TeamName is null ? "" : DescribeMode(metadata, scenarioMetadatas);
        ModeLabel.IsVisible = ModeLabel.Text.Length > 0;
        DateLabel.Text = metadata.LastModificationDate > 0 ? DescribeDate(TimeUtils.TimestampToDateTime(metadata.LastModificationDate)) : "";
    }

    /// <summary>
    /// Calendar days are compared, not hours: a game saved at 23:50 no longer counts as today at
    /// 00:10.
    /// </summary>
    private string DescribeDate(DateTime played) =>
        GetString(played.Date == TimeUtils.TimestampToDateTime(TimeUtils.GetCurrentTimestamp()).Date ? "load_game_played_today" : "load_game_last_played", played);

    /// <summary>Everything that makes the career a special one. The texts bring their own leading blanks.</summary>
    private string DescribeMode(GameSaveMetadata metadata, ScenarioMetadatas scenarioMetadatas)
    {
        // The mod's name goes before the scenario's; an id that finds no scenario gives null,
        // which adds nothing below.
        string? scenario = string.IsNullOrEmpty(metadata.CustomModName) ? scenarioMetadatas.GetScenarioById(metadata.ScenarioId)?.Name : metadata.CustomModName;
        // Any part may be empty, so the separator is trimmed from whichever comes first: " ·
        // Finals" alone becomes "Finals".
        string mode = (Translate(GetModeKey(metadata.Mode))
            + (metadata.FinalScore == 0 ? "" : GetString("load_game_score", Figures.Grouped(metadata.FinalScore)))
            + Translate(GetDifficultyKey(metadata))
            + Translate(metadata.IsGodMode ? "load_game_god_mode" : null)
            + (scenario is null ? "" : " · " + scenario)).TrimStart(' ', '·');
        // Empty text returns early because mode[0] would throw on it.
        return mode.Length == 0 ? mode : char.ToUpper(mode[0], CultureInfo.CurrentCulture) + mode[1..];
    }

    private string Translate(string? key) => key is null ? "" : GetString(key);

    /// <summary>
    /// The first match wins, so a career flagged both extreme and hard reads as extreme. Null adds
    /// no text.
    /// </summary>
    private static string? GetDifficultyKey(GameSaveMetadata metadata) => metadata switch
    {
        { IsDynamicDifficultyOn: true } => "load_game_difficulty_dynamic",
        { IsExtremeMode: true } => "load_game_difficulty_extreme",
        { IsHardMode: true } => "load_game_difficulty_hard",
        { Difficulty: SeasonConfig.SeasonDifficulty.Intermediate } => "load_game_difficulty_intermediate",
        _ => null,
    };

    /// <summary>
    /// A mode that isn't listed, such as REGULAR, gives null and goes unmentioned.
    /// </summary>
    private static string? GetModeKey(GameMode mode) => mode switch
    {
        GameMode.CAREER => "load_game_career_mode",
        GameMode.MY_PLAYER => "load_game_my_player",
        GameMode.SPEEDRUN => "load_game_speedrun",
        GameMode.JAM => "load_game_jam",
        GameMode.EPIC_TIERS => "load_game_epic_tiers",
        GameMode.COLLEGE => "load_game_college",
        _ => null,
    };

    /// <summary>
    /// Here an unlisted mode still needs a picture, so REGULAR falls through to the whistle.
    /// </summary>
    private static string GetThing(GameMode mode) => mode switch
    {
        GameMode.MY_PLAYER => "goods.shoe",
        GameMode.CAREER => "relic.bench",
        GameMode.SPEEDRUN => "relic.clock",
        GameMode.JAM => "goods.microphone",
        GameMode.EPIC_TIERS => "goods.gold",
        GameMode.COLLEGE => "goods.cap",
        _ => "goods.whistle",
    };

    private void OnSaveClick(object? sender, RoutedEventArgs e)
    {
        if (save is not null)
        {
            list?.OnSaveClick(save);
        }
    }

    private async void OnDeleteSaveClick(object? sender, RoutedEventArgs e)
    {
        if (save is not null && list is not null)
        {
            await list.OnDeleteClick(save);
        }
    }
}
