using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Start;

/// <summary>One career in the list of saves.</summary>
public sealed partial class GameSaveCell : CalvornComponent
{
    private LoadGamesScreen? list;
    private GameSaveMetadata? save;

    public GameSaveCell() => InitializeComponent();

    public void SetGameSave(LoadGamesScreen screen, GameSaveMetadata metadata, ScenarioMetadatas scenarioMetadatas)
    {
        (list, save) = (screen, metadata);
        Look.SetTeamColor(this, SaveLook.GetColor(metadata));
        Logo.Source = SaveLook.GetLogo(metadata);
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
