using Material.Icons;

namespace Vexa.Desktop.Screens.Draft;

/// <summary>A prospect on the board: what the coach knows of him, and what a click does.</summary>
public sealed record DraftPlayerRow(string PlayerId, string Name, int Position, string Origin, Picture Portrait) : ListRow<DraftPlayerCell>
{
    public string Shooting { get; init; } = "";

    public string Rebounds { get; init; } = "";

    public string Passing { get; init; } = "";

    public string Defense { get; init; } = "";

    /// <summary>The honour that he brings; told on draft day.</summary>
    public string Title { get; init; } = "";

    public bool IsFavorite { get; init; }

    /// <summary>A click marks or unmarks him; else only a marked one has his star.</summary>
    public bool CanMark { get; init; }

    public bool IsRevealed { get; init; }

    public string Status { get; init; } = "";

    public string Rating { get; init; } = "";

    public string Potential { get; init; } = "";

    public string Action { get; init; } = "";

    public bool HasAction => Action.Length > 0;

    /// <summary>Whether this is a board on which favourites are marked: each row has room for its star.</summary>
    public bool IsMarked { get; init; }

    /// <summary>On draft day his star follows his name.</summary>
    public bool IsOldFavorite => IsFavorite && !IsMarked;

    public bool HasStar => IsFavorite || CanMark;

    public MaterialIconKind Star => IsFavorite ? MaterialIconKind.Star : MaterialIconKind.StarOutline;

    /// <param name="isInteractable">A franchise player looks on.</param>
    public static DraftPlayerRow Of(ProspectFile file, bool isDraftDay, bool isInteractable)
    {
        BasketballPlayer player = file.Player;
        TranslationService texts = TranslationService.Instance;
        return new DraftPlayerRow(player.Id, player.Name, player.Position, DraftTexts.GetOrigin(player), TeamUiUtils.GetPortrait(player, null))
        {
            Shooting = BasketballRatingHelper.GetRatingLetter(BasketballRatingHelper.GetShootingRating(player)),
            Rebounds = BasketballRatingHelper.GetRatingLetter(BasketballRatingHelper.GetReboundsRating(player)),
            Passing = BasketballRatingHelper.GetRatingLetter(BasketballRatingHelper.GetPassingRating(player)),
            Defense = BasketballRatingHelper.GetRatingLetter(BasketballRatingHelper.GetDefenseRating(player)),
            Title = isDraftDay ? DraftTexts.GetTitle(file.Title) : "",
            IsFavorite = file.IsFavorite,
            IsMarked = isInteractable && !isDraftDay,
            CanMark = isInteractable && !isDraftDay && !file.IsRevealed,
            IsRevealed = file.IsRevealed,
            Status = file.IsRevealed || !isInteractable ? "" : texts.GetString(GetStatusKey(file, isDraftDay)),
            Rating = file.IsRevealed ? texts.GetString("draft_rating_formatter", file.Rating) : "",
            Potential = file.IsRevealed ? texts.GetString("draft_potential_formatter", Figures.Potential(player)) : "",
            Action = isInteractable ? texts.GetString(GetActionKey(file, isDraftDay)) : "",
        };
    }

    private static string GetStatusKey(ProspectFile file, bool isDraftDay) =>
        !file.IsFavorite ? "draft_status_not_scouted" : isDraftDay ? "draft_status_interesting" : "draft_status_waiting";

    private static string GetActionKey(ProspectFile file, bool isDraftDay) =>
        file.IsRevealed ? "draft_scouting_report_short"
        : isDraftDay ? "draft_details_action"
        : file.IsFavorite ? "cancel" : "draft_scout_action";
}
