/*
 * Lets the coach adjust money and years of an offer to one player and send it. OnNavigateTo calls
 * Begin, which finds the player and opens the ContractTalks that hold the offer from then on. The
 * buttons change the talks and then call UpdateOffer, which redraws what depends on the offer,
 * while UpdateUi draws the player and budget first and ends in UpdateOffer. OnValidateClick asks
 * the talks for a refusal before it sends, and a sent offer closes the screen.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Roster;

/// <summary>The coach puts together a contract offer. The rules of the talks are those of <see cref="ContractTalks"/>.</summary>
public sealed partial class ContractOfferScreen : AbstractPlayerScreen
{
    /// <summary>From that share of his opening demand on he doesn't frown.</summary>
    private const double Acceptable = 0.8;

    private const double LongestSkill = 82;
    private const double SkillHeight = 38;

    /// <summary>
    /// Holds the offer being put together. It stays null until Begin has found the season, the
    /// coach's team and the player, so the methods that use it check for null first.
    /// </summary>
    private ContractTalks? talks;
    /// <summary>
    /// The money he asked for when the talks began, kept apart because the offer in talks changes.
    /// With a demand of 10 he smiles from 10 on, smirks from 8 on and frowns below 8.
    /// </summary>
    private double demand;
    private BasketballPlayer? selectedPlayer;

    public ContractOfferScreen()
    {
        InitializeComponent();
        // He grows with the window, and what he says begins beside his cheek.
        Face.SizeChanged += (_, e) => Bubble.Margin = new Thickness(e.NewSize.Width * 0.23 + 40, e.NewSize.Height * 0.29 - 42, 0, 0);
        // The labels take the same step that the two buttons use, so text and effect can't drift
        // apart.
        ALittleLess.Content = $"−{Figures.Average(ContractTalks.Step)}";
        ALittleMore.Content = $"+{Figures.Average(ContractTalks.Step)}";
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_CONTRACT_OFFER";

    /// <summary>
    /// Coming back skips Begin, so an offer already under way is kept and only the display is
    /// refreshed, for example after a visit to the coaches' screen. Arguments of another type, or a
    /// Begin that fails, close the screen at once.
    /// </summary>
    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack && (args is not ContractOfferArgs offer || !Begin(offer)))
        {
            Finish(true);
            return;
        }

        UpdateUi();
    }

    private bool Begin(ContractOfferArgs args)
    {
        // The player is looked for in the team that holds him: the free agents' team, or the team
        // with the given id. Without a season, a coach's team or a holder there is nothing to
        // negotiate.
        if (Season is not { } current || CoachTeam is not { } coach || (args.IsFreeAgent ? current.GetFreeAgentsTeam() : current.GetTeamById(args.TeamId)) is not { } holder)
        {
            return false;
        }

        // The search includes the minor team. An unknown id and a player who isn't a basketball
        // player both end as null.
        selectedPlayer = holder.GetListAllPlayersWithMinorTeam().Find(player => player.Id == args.PlayerId) as BasketballPlayer;
        if (selectedPlayer is null)
        {
            return false;
        }

        talks = new ContractTalks(current, coach, holder, selectedPlayer);
        // A refusal to talk is told in a toast, and false makes OnNavigateTo close the screen.
        if (talks.GetRefusal() is { } refusal)
        {
            Toast(GetString(refusal, selectedPlayer.Name, talks.WinsUntilTalks));
            return false;
        }

        // ShowFacts must come before Propose. It reads Money and Years while they still stand for
        // what the talks begin with, and Propose then brings in the offer from the arguments.
        ShowFacts(selectedPlayer, talks);
        talks.Propose(args.Money, args.Years);
        Face.SetPlayer(selectedPlayer, args.IsFreeAgent ? null : holder);
        return true;
    }

    /// <summary>What he earns, and what the talks begin with.</summary>
    private void ShowFacts(BasketballPlayer player, ContractTalks current)
    {
        demand = current.Money;
        Demand.Text = $"{GetString("contract_money", current.Money)}, {Figures.Years(current.Years)}";
        // No contract, or one with no money, gives null, and the line is hidden.
        Salary.Text = player.CurrentContract is { Money: > 0 } contract ? GetString("contract_earns_now", GetString("contract_money", contract.Money)) : null;
        Salary.IsVisible = Salary.Text is not null;
    }

    private void UpdateUi()
    {
        if (talks is null || selectedPlayer is not { } player)
        {
            return;
        }

        PlayerName.Text = player.Name;
        PlayerLine.Text = GetString("contract_player_header", PlayerUiHelper.GetLevelAndPositionLabel(this, player), player.Age);
        // UpdateUi runs again when the coach comes back, so the old lines have to go or each skill
        // would show twice.
        Ratings.Children.Clear();
        foreach (RatingLine line in RatingLine.ListAll(player))
        {
            // On a narrow sheet the bars need the room that the longest name leaves.
            line.ColumnDefinitions[0].Width = new GridLength(LongestSkill);
            line.Height = SkillHeight;
            Ratings.Children.Add(line);
        }

        // The sign only chooses the text, and the amount is shown without it: −2.5 reads as 2.5
        // over the budget.
        double left = talks.GetRemainingMoney();
        string budget = (talks.IsExtension, left < 0) switch
        {
            (false, false) => "contract_remaining_budgect",
            (false, true) => "contract_over_budget",
            (true, false) => "contract_remaining_budgect_extension",
            (true, true) => "contract_over_budget_extension",
        };
        RemainingLine.Text = GetString(budget, GetString("contract_money", Math.Abs(left)));
        YearsContainer.IsVisible = !Career.Mode.IsCollege;
        LifetimeButton.IsVisible = talks.CanSignForLife;
        CupEmblem.Source = CoachTeam is { } own ? TeamUiUtils.GetTeamLogo(own) : null;
        UpdateOffer();
    }

    /// <summary>
    /// Runs after each change of the offer. RemainingLine must already have its text from UpdateUi,
    /// because the warning borrows it when the money doesn't suffice.
    /// </summary>
    private void UpdateOffer()
    {
        if (talks is null || selectedPlayer is not { } player)
        {
            return;
        }

        string years = Figures.Years(talks.Years);
        MoneyField.Text = GetString("contract_money_exact", talks.Money);
        YearsLabel.Text = years;
        Summary.Text = GetString("contract_offer_formatter", player.Name, years, MoneyField.Text);
        // An offer he won't listen to is reported before one that can't be paid. Either warning
        // disables sending and hides RemainingLine, so that the budget text isn't shown twice.
        Warning.Text = !talks.IsHeard ? GetString("contract_offer_timing_error", player.Name, GetString("contract_money", talks.Demand.Money), Figures.Years(talks.Demand.Years))
            : !talks.IsAffordable ? RemainingLine.Text
            : null;
        Warning.IsVisible = Warning.Text is not null;
        RemainingLine.IsVisible = ValidateButton.IsEnabled = !Warning.IsVisible;
        // He compares with what he asked for. Whether he signs is another question.
        Face.Source = Faces.Turn(Face.Source, -0.1, talks.Money >= demand ? "smile" : talks.Money >= demand * Acceptable ? "smirk" : "frown");
        UpdateAssistantUi(player);
    }

    /// <summary>
    /// The panel follows ValidateButton, so this has to run after UpdateOffer has set the button.
    /// UpdateOffer has also made sure that talks isn't null. Without a leading coach the panel
    /// offers to hire one instead of giving advice.
    /// </summary>
    private void UpdateAssistantUi(BasketballPlayer player)
    {
        MinorCoach? leader = FrontOfficeEngine.GetInstance().GetCoaches().LeaderCoach;
        AssistantPanel.IsVisible = ValidateButton.IsEnabled;
        AssistantFace.IsVisible = leader is not null;
        HireButton.IsVisible = leader is null;
        AssistantTitle.Text = leader is null ? GetString("contract_assistant_title_none") : GetString("contract_assistant_title", leader.Name);
        AssistantText.Text = leader is null ? GetString("contract_assistant_hint_none") : GetString(talks!.GetAdvice(leader), player.Name);
        if (leader is not null)
        {
            AssistantFace.SetNpc(leader);
        }
    }

    /// <summary>Universities count in thousands.</summary>
    private void ChangeMoney(double difference)
    {
        talks?.ChangeMoney(difference);
        UpdateOffer();
    }

    private void ChangeYears(int difference)
    {
        // Comparing with false lets null talks pass without a toast, and the call below then does
        // nothing.
        if (talks?.CanChangeYears == false)
        {
            ToastWithTranslation("scouting_contract_error");
            return;
        }

        talks?.ChangeYears(difference);
        UpdateOffer();
    }

    private void OnRemove5MClick(object? sender, RoutedEventArgs e) => ChangeMoney(-5);

    private void OnRemove1MClick(object? sender, RoutedEventArgs e) => ChangeMoney(-1);

    private void OnRemove100KClick(object? sender, RoutedEventArgs e) => ChangeMoney(-ContractTalks.Step);

    private void OnAdd100KClick(object? sender, RoutedEventArgs e) => ChangeMoney(ContractTalks.Step);

    private void OnAdd1MClick(object? sender, RoutedEventArgs e) => ChangeMoney(1);

    private void OnIncreaseYearsClick(object? sender, RoutedEventArgs e) => ChangeYears(1);

    private void OnDecreaseYearsClick(object? sender, RoutedEventArgs e) => ChangeYears(-1);

    private void OnLifetimeContractClick(object? sender, RoutedEventArgs e)
    {
        talks?.OfferForLife();
        UpdateOffer();
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();

    private void OnAssistantClick(object? sender, RoutedEventArgs e)
    {
        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SOFT_CLICK, true);
        NavigateToScreen<FrontOfficeCoachesScreen>();
    }

    /// <summary>
    /// A refusal is told and leaves the screen open, so the offer can still be changed. The screen
    /// closes only when Send returns true.
    /// </summary>
    private void OnValidateClick(object? sender, RoutedEventArgs e)
    {
        if (talks is null || selectedPlayer is not { } player)
        {
            return;
        }

        if (talks.GetOfferRefusal() is { } refusal)
        {
            Toast(GetString(refusal, player.Name));
            return;
        }

        if (talks.Send())
        {
            Toast(GetString("contract_offer_sent", player.Name));
            Finish(true);
        }
    }
}
