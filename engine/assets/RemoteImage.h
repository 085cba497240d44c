// A picture from an http or https address: empty until it is there.
#pragma once

#include "engine/display/Image.h"
#include "engine/motion/Signal.h"

#include <string>

class RemoteImage : public Image {
public:
    explicit RemoteImage(std::string url = {});

    const std::string& url() const { return url_; }
    void url(std::string);  // a picture that was shown lately is there at once

    Signal<> arrived;  // for whoever lays out by its size; never inside url(), nor for a picture that can't be had

private:
    std::string url_;
};
