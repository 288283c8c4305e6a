using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Settings;

namespace VeskaTCG.View;

/// <summary>Lays the mats anew when the picture quality or the visible part of the board changes.</summary>
public sealed class PlaymatQualityRefresh : Component
{
    Node? board;
    BoardFitter? fitter;
    Playmats.Entry? mine;
    Playmats.Entry? rival;

    public void Configure(Node onBoard, Playmats.Entry? myMat, Playmats.Entry? rivalMat) => (board, mine, rival) = (onBoard, myMat, rivalMat);

    public void Refresh()
    {
        if (board.IsAlive()) PlaymatView.Show(board, mine, rival);
    }

    protected override void OnEnabled()
    {
        GameOptions.ImageQualityChanged += Refresh;
        fitter = Node.GetInParents<BoardFitter>();
        if (fitter is not null) fitter.ViewportChanged += Refresh;
    }

    protected override void OnDisabled()
    {
        GameOptions.ImageQualityChanged -= Refresh;
        if (fitter is not null) fitter.ViewportChanged -= Refresh;
        fitter = null;
    }
}
