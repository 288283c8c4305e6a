using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Hands a cheer of the downed member on to a singer.</summary>
public sealed class qBP05_087 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new OskerlingReaction(card, host)];

    sealed class OskerlingReaction(CardInstance card, VeskamemStack host) : OnDownedInOpponentTurn(card, host)
    {
        protected override bool Applies(GameEvent evt, GameState state) => Effects.HasCheer(Host);

        public override void Resolve(GameState state)
        {
            // Another Oskerling may have handed one on already.
            var cheer = Host.Attached.Find(card => Effects.IsCheer(card) && Controller.Archive.Cards.Contains(card));
            if (cheer is null || !Controller.Stage.All().Any(IsHeir) || !May("reattach 1 cheer from this veskamem to your other veskamem with #Singing")) return;
            Quiet.Attach(cheer, Controller.Archive, Effects.ChooseOwn(Controller, IsHeir));
        }

        bool IsHeir(VeskamemStack member) => member != Host && Quiet.HasTag(member, "Singing");
    }
}
