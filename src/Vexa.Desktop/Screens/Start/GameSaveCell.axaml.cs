using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Start;

/// <summary>A career as a locker: the jersey's number is its season, and the thing on the floor tells its mode.</summary>
public sealed partial class GameSaveCell : CalvornComponent
{
    private LoadGamesScreen? list;
    private GameSaveMetadata? save;

    public GameSaveCell() => InitializeComponent();

    /// <param name="screen">The list that it stands in.</param>
    /// <param name="metadata">The career.</param>
    /// <param name="scenarioMetadatas">For the name of its scenario.</param>
    /// <param name="isLast">The one that was played last is lit.</param>
    public void SetGameSave(LoadGamesScreen screen, GameSaveMetadata metadata, ScenarioMetadatas scenarioMetadatas, bool isLast = false)
    {
        (list, save) = (screen, metadata);
        Look.SetTeamColor(this, SaveLook.GetColor(metadata));
        Logo.Source = SaveLook.GetLogo(metadata);
        Locker.Source = new ScenePicture(isLast ? "career.lit" : "career.locker", SaveLook.GetColor(metadata), Tones.Paper);
        Jersey.Source = SaveLook.GetJersey(metadata);
        Thing.Scene = GetThing(metadata);
        Continue.IsVisible = isLast;
        TeamNameLabel.Text = metadata.TeamName ?? GetString("load_game_unfinished");
        DetailsLabel.Text = metadata.TeamName is null ? "" : Describe(metadata, scenarioMetadatas);
        DetailsLabel.IsVisible = DetailsLabel.Text.Length > 0;
        DateLabel.Text = metadata.LastModificationDate > 0
            ? GetString("load_game_last_played", TimeUtils.TimestampToDateTime(metadata.LastModificationDate))
            : "";
    }

    /// <summary>Season and day, then everything that makes the career a special one. The texts bring their own leading blanks.</summary>
    private string Describe(GameSaveMetadata metadata, ScenarioMetadatas scenarioMetadatas)
    {
        string season = metadata.SeasonsCount > 0 ? GetString("load_game_season_formatter", metadata.SeasonsCount) : "";
        string? scenario = string.IsNullOrEmpty(metadata.CustomModName) ? scenarioMetadatas.GetScenarioById(metadata.ScenarioId)?.Name : metadata.CustomModName;
        return season
            + GetString("day_formatter", metadata.SeasonDay + 1)
            + Translate(GetDifficultyKey(metadata))
            + Translate(GetModeKey(metadata))
            + Translate(metadata.IsGodMode ? "load_game_god_mode" : null)
            + (scenario is null ? "" : " - " + scenario);
    }

    private string Translate(string? key) => key is null ? "" : GetString(key);

    private static string? GetDifficultyKey(GameSaveMetadata metadata) => metadata switch
    {
        { IsDynamicDifficultyOn: true } => "load_game_difficulty_dynamic",
        { IsExtremeMode: true } => "load_game_difficulty_extreme",
        { IsHardMode: true } => "load_game_difficulty_hard",
        { Difficulty: SeasonConfig.SeasonDifficulty.Intermediate } => "load_game_intermediate_dynamic",
        _ => null,
    };

    private static string? GetModeKey(GameSaveMetadata metadata) => metadata switch
    {
        { IsCareerMode: true } => "load_game_career_mode",
        { IsMyPlayerMode: true } => "load_game_my_player",
        { SpecialSelectedGameMode: SeasonConfig.SpecialGameMode.Speedrun } => "load_game_speedrun",
        { SpecialSelectedGameMode: SeasonConfig.SpecialGameMode.Jam } => "load_game_jam",
        { SpecialSelectedGameMode: SeasonConfig.SpecialGameMode.EpicTiers } => "load_game_epic_tiers",
        { SpecialSelectedGameMode: SeasonConfig.SpecialGameMode.College } => "load_game_college",
        _ => null,
    };

    private static string GetThing(GameSaveMetadata metadata) => metadata switch
    {
        { IsMyPlayerMode: true } => "goods.shoe",
        { IsCareerMode: true } => "relic.bench",
        { SpecialSelectedGameMode: SeasonConfig.SpecialGameMode.Speedrun } => "relic.clock",
        { SpecialSelectedGameMode: SeasonConfig.SpecialGameMode.Jam } => "goods.microphone",
        { SpecialSelectedGameMode: SeasonConfig.SpecialGameMode.EpicTiers } => "goods.gold",
        { SpecialSelectedGameMode: SeasonConfig.SpecialGameMode.College } => "goods.cap",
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
