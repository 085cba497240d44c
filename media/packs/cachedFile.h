// Files and folders that take long to make. They are stored under the digest of the code that makes them. Threads,
// programs and copies of the project may share them: one makes a file while the others wait. But programs of normal
// priority don't wait for those of idle priority, which may take very long.
#pragma once

#include <filesystem>
#include <functional>
#include <string>

// `make` must create the file or folder at the path that it gets. Versions that haven't been used for a while are
// deleted.
std::filesystem::path cachedFile(const std::filesystem::path& versions, const std::string& digest,
                                 const std::function<void(const std::filesystem::path&)>& make);
