using VeskaTcg.Engine.Core;
using VeskaTCG.Data;
using VeskaTCG.Localization;
using VeskaTCG.View;

namespace VeskaTCG.Game;

// Who is who on this board. A tester may sit on both sides in turn.
public sealed partial class TurnController
{
    /// <summary>"You" or "the opponent", as the game log names them.</summary>
    public string NameOf(Player? player) => Loc.T(player == local ? "log.you" : "log.opponent");

    public static VeskamemStack? FirstStageVeskamem(Player player) => player.Stage.All().FirstOrDefault();

    /// <summary>Shows the match from this seat, which is the player's own until the next change.</summary>
    public void SetTesterPerspective(Player? player)
    {
        if (player is null || link is not null || player == local) return;
        cardMenu?.Close();
        presenter.SetHighlightedStacks(null);
        local = player;
        presenter.HideLocalHand = false;
        presenter.Bind(state, local);
        EffectNarrator.Install(effects.Registry, local);
        Redraw();
        var (own, rival) = (Playmats.For(GameStartController.LocalDeck), Playmats.For(GameStartController.RivalDeck));
        PlaymatView.Show(presenter.BoardView?.Node, local == originalLocal ? own : rival, local == originalLocal ? rival : own);
        SwapProfiles();
    }

    /// <summary>Each badge stays beside its player's cards.</summary>
    void SwapProfiles()
    {
        if (myProfile is null || rivalProfile is null) return;
        (myProfile.Root.Position, rivalProfile.Root.Position) = (rivalProfile.Root.Position, myProfile.Root.Position);
        myProfile.PlaceName(left: local != originalLocal);
        rivalProfile.PlaceName(left: local == originalLocal);
    }
}
