/*
 * Runs RemoteImage against servers that reply once, and checks when a picture appears, that it is
 * kept for later images, and that a replaced address no longer counts.
 */
#include "engine/assets/RemoteImage.h"

#include "engine/display/Stage.h"
#include "engine/testing/examplePng.h"
#include "engine/testing/OneReplyServer.h"

#include <gtest/gtest.h>

namespace {

std::string answer(const std::string& body) {
    return "HTTP/1.1 200 OK\r\nContent-Length: " + std::to_string(body.size()) + "\r\n\r\n" + body;
}

}  // namespace

TEST(RemoteImage, IsEmptyUntilItsPictureIsThere) {
    Stage stage;
    const OneReplyServer server(answer(examplePng(30, 20)));
    auto& image = stage.root().make<RemoteImage>(server.url());
    int arrivals = 0;
    image.arrived.connect(stage.scope(), [&] { ++arrivals; });
    // No tick has run yet, so no reply can have been handled.
    EXPECT_EQ(image.width(), 0);
    stage.runTicks(3);
    EXPECT_EQ(image.width(), 30);
    EXPECT_EQ(arrivals, 1);

    // The server replies only once, so a second image of that address shows the picture that was kept.
    EXPECT_EQ(stage.root().make<RemoteImage>(server.url()).width(), 30);
}

TEST(RemoteImage, ShowsOnlyWhatWasAskedForLast) {
    Stage stage;
    const OneReplyServer first(answer(examplePng(30, 20))), second(answer("no picture"));
    auto& image = stage.root().make<RemoteImage>(first.url());
    // The address changes before the first tick, so the first picture must not be shown even if
    // its reply arrives.
    image.url(second.url());
    testing::internal::CaptureStderr();
    stage.runTicks(3);
    // The words come from decodePicture's complaint, not from the body that was sent. They show
    // that the second reply was handled, so the empty image below isn't just one still waiting.
    EXPECT_NE(testing::internal::GetCapturedStderr().find("no picture"), std::string::npos);
    EXPECT_FALSE(image.texture());
}
