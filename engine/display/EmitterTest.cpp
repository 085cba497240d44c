/*
 * Runs emitters on a real stage for a fixed number of ticks and counts the living particles. An
 * empty texture will do, since births and deaths don't depend on drawing.
 */
#include "engine/display/Emitter.h"

#include "engine/display/Stage.h"

#include <gtest/gtest.h>
#include <pugixml.hpp>

namespace {

Spray sprayOf(const char* xml) {
    pugi::xml_document document;
    // An empty text has no root element; reading attributes from the null node then yields the
    // defaults, with a rate of 0.
    document.load_string(xml);
    return Spray::from(document.document_element());
}

TEST(Emitter, AddsParticlesAtItsRateUntilItsTimeIsOver) {
    // In the third case the last births are in tick 30. They live for 60 ticks at most, and tick
    // 92 leaves some room for rounding.
    const struct {
        const char *name, *xml;
        double seconds;
        int ticks;
        std::size_t alive;
    } cases[] = {
        {"fewer than one a tick add up", "<emitter rate='15' life='9'/>", 0, 120, 30},
        {"after its time none are born", "<emitter rate='120' life='9'/>", .5, 120, 60},
        {"and they die", "<emitter rate='120' life='1'/>", .5, 92, 0},
        {"its buffer has an end", "<emitter rate='90000' life='9'/>", 0, 10, Emitter::most},
        {"nonsense is left out", "<emitter rate='inf' life='nan'/>", 0, 10, 0},
        {"without a description nothing comes", "", 0, 10, 0},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Stage stage;
        auto& emitter = stage.root().make<Emitter>(sprayOf(c.xml), Texture{});
        emitter.start(emitter.scope().clock(), c.seconds);
        stage.runTicks(c.ticks);
        EXPECT_EQ(emitter.alive(), c.alive);
    }
}

}  // namespace
