using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Passes a cheer on to a member with JP.</summary>
public sealed class qBP02_024 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new HeyHeyItsMeEffect(card)];

    sealed class HeyHeyItsMeEffect(CardInstance card) : ArtsEffect(card, "Hey hey, it's me~ Wistrova Sinthorva~")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var stage = Controller.Stage;
            var receivers = stage.All().Where(member => Effects.HasTag(member, "JP")).ToList();
            if (receivers.Count == 0) return;
            var cheers = stage.All().SelectMany(member => member.Attached).Where(card => Effects.IsCheer(card) || card.CountsAsCheer).ToList();
            if (CardChoice.PickOptional(cheers, null, "Puedes elegir un cheer para mover") is not { } cheer) return;
            var holder = stage.HolderOf(cheer);
            var receiver = VeskamemChoice.PickFor(Controller, receivers, null, "Elige uno de tus veskamem JP");
            if (receiver is not null && receiver != holder && holder?.Attached.Remove(cheer) == true)
                Effects.AttachCheer(state, Controller, cheer, receiver);
        }
    }
}
