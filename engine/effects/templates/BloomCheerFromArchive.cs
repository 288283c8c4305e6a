using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

/// <summary>On bloom, the member receives a cheer from the archive.</summary>
public class BloomCheerFromArchive(CardInstance source, VeskamemStack host) : BloomEffect(source, host)
{
    public override void Resolve(GameState state)
    {
        if (HostIsOnStage && Quiet.Take(Controller.Archive, Effects.IsCheer, "Elige 1 cheer del archive") is { } cheer)
            Effects.AttachCheer(state, Controller, cheer, Host);
    }
}
