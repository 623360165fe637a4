namespace Vexa.Desktop.Screens.Online;

/// <summary>Whoever wants to play in a week's contest first says for whom.</summary>
public abstract partial class AbstractMpScreen
{
    /// <summary>Whether he takes part now; if not, he has changed his mind or knows why.</summary>
    protected async Task<bool> JoinTournament(MpTournament contest, StudioUser user)
    {
        int franchise = await new MpJoinTournamentPopup().Show(user, contest, GameAssets.Get<MpFranchises>());
        if (franchise < 0 || await Ask(GetString("tournament_join_loading"), () => StudioApi.JoinTournament(GetSessionId(), franchise), "tournament_join_error") is not { } joined)
        {
            return false;
        }

        Studio.SaveTournamentInfo(joined);
        (user.IsRegisteredForTournament, user.FranchiseId) = (true, franchise);
        Studio.SaveUserAccount(user);
        return true;
    }
}
